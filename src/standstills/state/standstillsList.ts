import { createSelector } from 'reselect';
import type { RequestOptions } from '@/core/resource/actions';
import { keepSameList } from '@/core/sameList';
import { createTextTest } from '@/core/search';
import type { State } from '@/core/types';
import { intervalToString } from '@/intl/model/intervals';
import { formatSpanDuration, sortByLatestEnd } from '@/intl/model/timeSpans';
import { selectIntlRevision } from '@/intl/state/intl';
import { formatObjectLabel } from '@/objects/model/formatObject';
import { selectObjectsData } from '@/objects/state/enrichedObjects';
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

/** The standstills at an address that pass the filter and the search, latest first. */
export function createSelectStandstillsListSorted(addressId: string) {
  const selectResult = createSelector(
    [createSelectStandstillsRequest(addressId)],
    standstillsResource.createSelectResult,
  );
  const selectSorted = createSelector([(state: State) => selectResult(state)(state).data], (data) =>
    sortByLatestEnd(
      Object.values(data).filter(({ positionAddressId }) => positionAddressId === addressId),
    ),
  );
  // Formatted once, so that neither a keystroke nor a live change of the fleet repeats it.
  const selectTimeTexts = createSelector([selectSorted, selectIntlRevision], (standstills) =>
    standstills.map((item) => `${formatStandstillTitle(item)} ${formatSpanDuration(item, '')}`),
  );
  const selectMatches = createSelector(
    [selectSorted, selectTimeTexts, selectObjectsData, selectSearchTerm],
    (standstills, timeTexts, objects, searchTerm) => {
      const matches = createTextTest(searchTerm);
      return standstills.filter(({ objectId }, index) =>
        matches(`${timeTexts[index]} ${formatObjectLabel(objects[objectId ?? ''])}`),
      );
    },
    keepSameList,
  );
  return (state: State) => (selectSearchTerm(state) ? selectMatches(state) : selectSorted(state));
}
