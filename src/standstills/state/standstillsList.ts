import { createSelector } from 'reselect';
import { createListSearch } from '@/core/listSearch';
import type { RequestOptions } from '@/core/resource/actions';
import { keepLast } from '@/core/sameList';
import type { State } from '@/core/types';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import { intervalToString } from '@/intl/model/intervals';
import { formatSpanDuration, sortByLatestEnd } from '@/intl/model/timeSpans';
import { selectStartOfToday } from '@/intl/state/clock';
import { selectIntlRevision } from '@/intl/state/intl';
import { selectObjectLabelsById } from '@/objects/state/objectSearch';
import type { Standstill } from '@/vocabulary/standstills';
import { formatStandstillTitle } from '../model/formatStandstill';
import { standstillsResource } from './standstills';
import {
  selectSearchTerm,
  selectSelectedInterval,
  selectSelectedObjectGroupIds,
  selectSelectedObjectIds,
} from './standstillsSmartFilter';

/** The request for the standstills at an address under the open module's filter. */
export const createSelectStandstillsRequest = (addressId: string) =>
  createSelector(
    [selectSelectedObjectIds, selectSelectedObjectGroupIds, selectSelectedInterval],
    ([objectId], [objectGroupId], interval): RequestOptions => ({
      query: { addressId, objectId, objectGroupId, 'endTime-interval': intervalToString(interval) },
    }),
  );

const selectGetText = createSelector(
  [selectObjectLabelsById, selectIntlRevision, selectStartOfToday],
  (labels) => (standstill: Standstill) =>
    [
      formatStandstillTitle(standstill),
      formatSpanDuration(standstill, ''),
      labels[standstill.objectId ?? ''] ?? HTML_ENTITIES.MDASH,
    ].join(' '),
  keepLast,
);

export function createStandstillsSearch(addressId: string) {
  const selectResult = createSelector(
    [createSelectStandstillsRequest(addressId)],
    standstillsResource.createSelectResult,
  );
  const selectSorted = createSelector([(state: State) => selectResult(state)(state).data], (data) =>
    sortByLatestEnd(
      Object.values(data).filter(({ positionAddressId }) => positionAddressId === addressId),
    ),
  );
  return createListSearch(selectSorted, selectGetText);
}

/** The standstills at an address that pass the filter and the search, latest first. */
export const createSelectStandstillsListSorted = (addressId: string) =>
  createStandstillsSearch(addressId).createSelectMatches(selectSearchTerm);
