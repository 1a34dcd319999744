import { createSelector } from 'reselect';
import { compareStrings } from '@/core/comparators';
import { keepSameList } from '@/core/sameList';
import { combineStrings } from '@/core/strings';
import type { State } from '@/core/types';
import { selectCurrentMinute } from '@/intl/state/clock';
import { selectIntlRevision } from '@/intl/state/intl';
import {
  type CouplingPartner,
  formatCouplingTime,
  getActiveCouplingObjectId,
} from '../model/couplings';
import { formatObjectLabel } from '../model/formatObject';
import { getIssues } from '../model/tireIssues';
import { selectActiveCouplingsByObjectId } from './activeCouplings';
import { selectObjectsData } from './enrichedObjects';
import { selectObjectTireIssuesData } from './objectTireIssues';

const NO_PARTNERS: readonly CouplingPartner[] = [];

const createSelectPartners = (objectId: string) => (state: State) =>
  selectActiveCouplingsByObjectId(state)[objectId] ?? NO_PARTNERS;

/** Sorted by label. Partners that the user may not see come last. */
export const createSelectActiveCouplingsByObjectId = (objectId: string) =>
  createSelector(
    [createSelectPartners(objectId), selectObjectsData],
    (partners, objects) =>
      [...partners].sort((a, b) =>
        compareStrings(objects[a.objectId]?.label, objects[b.objectId]?.label),
      ),
    keepSameList,
  );

/** Each entry reads "12 – Trailer (since 14:30)". */
export const createSelectActiveCouplingsByObjectIdFormatted = (objectId: string) =>
  createSelector(
    [createSelectPartners(objectId), selectObjectsData, selectIntlRevision, selectCurrentMinute],
    (partners, objects) =>
      partners
        .map((partner) =>
          combineStrings([
            formatObjectLabel(objects[partner.objectId], ''),
            formatCouplingTime(partner.couplingTime),
          ]),
        )
        .filter(Boolean)
        .sort(compareStrings),
    keepSameList,
  );

/** Includes the issues of the coupled objects that the user may see. */
export const createSelectObjectTireIssueCountByObjectId =
  (objectId: string) =>
  (state: State): number => {
    const partnerIds = createSelectPartners(objectId)(state)
      .map(getActiveCouplingObjectId)
      .filter((id) => id in selectObjectsData(state));
    return [...new Set([objectId, ...partnerIds])].reduce(
      (count, id) => count + getIssues(selectObjectTireIssuesData(state)[id]).length,
      0,
    );
  };
