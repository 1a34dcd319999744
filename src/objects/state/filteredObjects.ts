import { createSelector, createStructuredSelector, lruMemoize } from 'reselect';
import { selectHasCurrentPositionControlFlag } from '@/account/state/permissions';
import { createListFilter, type Places } from '@/core/listFilter';
import { arrange, createRanking } from '@/core/ranking';
import { keepSameList } from '@/core/sameList';
import type { State } from '@/core/types';
import { selectIntlRevision } from '@/intl/state/intl';
import { selectHighestObjectEventsLevelByObjectId } from '@/notifications/state/objectEventsCount';
import type { EnrichedObject } from '../model/enrichedObject';
import { createObjectFilter, createObjectTest } from '../model/filterObjects';
import { getObjectIds } from '../model/objectGetters';
import { createObjectSortKeys } from '../model/objectSorting';
import { createObjectSearch } from '../model/searchObjects';
import { selectObjectsDataValues } from './enrichedObjects';
import {
  selectObjectGroupObjectsAreKnown,
  selectObjectGroupObjectsData,
} from './objectGroupObjects';
import { _selectObjectGroupsData } from './objectGroups';
import {
  selectObjectSmartFilterFilters,
  selectObjectSmartFilterObjectGroupIds,
  selectObjectSmartFilterSelectedSorting,
  selectObjectSmartFilterShowAssets,
  selectObjectSmartFilterShowVehicles,
} from './objectSmartFilter';
import {
  selectIsNoObjectSmartFilterActive,
  selectObjectSmartFilterShowFilterActive,
} from './objectSmartFilterActive';
import { selectObjectsModuleSearchTerm } from './objectsModule';

const selectSortKeys = createSelector(
  [selectObjectSmartFilterSelectedSorting, selectHighestObjectEventsLevelByObjectId],
  createObjectSortKeys,
);
// The fleet is ranked as a whole: typing and filtering never sort anything.
const selectRanking = createSelector(
  [selectObjectsDataValues, selectSortKeys],
  createRanking<EnrichedObject>(),
);

const NO_GROUPS: readonly string[] = [];

/** The user's choices for the open module. */
export const selectObjectFilter = createSelector(
  [
    createStructuredSelector({
      filters: selectObjectSmartFilterFilters,
      memberships: selectObjectGroupObjectsData,
      // As long as nobody knows who belongs to a group, a chosen one would empty the list.
      objectGroupIds: (state: State) =>
        selectObjectGroupObjectsAreKnown(state)
          ? selectObjectSmartFilterObjectGroupIds(state)
          : NO_GROUPS,
      objectGroups: _selectObjectGroupsData,
      showAssets: selectObjectSmartFilterShowAssets,
      showVehicles: selectObjectSmartFilterShowVehicles,
    }),
  ],
  createObjectFilter,
);
const selectFilterCriterion = createSelector(
  [selectObjectFilter, selectIsNoObjectSmartFilterActive],
  (filter, isNoneActive) => (isNoneActive ? undefined : { test: createObjectTest(filter) }),
);
const selectChosenObjects = createSelector(
  [selectObjectsDataValues, selectFilterCriterion],
  createListFilter<EnrichedObject>(),
);

/** Finds objects by a text, wherever the user picks one: `search(term)` tests them, if there is a word. */
export const selectObjectSearch = createSelector(
  [selectHasCurrentPositionControlFlag, selectIntlRevision],
  (hasCurrentPosition) => createObjectSearch(hasCurrentPosition),
);

export const createSelectSearchCriterion = (selectSearchTerm: (state: State) => string) =>
  createSelector(
    [
      selectObjectSearch,
      (state: State) =>
        selectObjectSmartFilterShowFilterActive(state) ? selectSearchTerm(state) : '',
    ],
    (search, searchTerm) => search(searchTerm),
    // Remembers the last text only, and not the fleet as every former one has found it.
    { memoize: lruMemoize },
  );

/** Makes the selector of the objects that pass the open module's filter and a list's own search. */
export const createSelectFoundObjects = (selectSearchTerm: (state: State) => string) =>
  createSelector(
    [selectChosenObjects, createSelectSearchCriterion(selectSearchTerm)],
    createListFilter<EnrichedObject>(),
  );

/** The same in the user's order. */
export const createSelectFilteredObjects = (
  selectFoundObjects: (state: State) => Places<EnrichedObject>,
) => createSelector([selectFoundObjects, selectRanking], arrange<EnrichedObject>, keepSameList);

export const selectObjectsModuleFoundObjects = createSelectFoundObjects(
  selectObjectsModuleSearchTerm,
);

/** What the objects tab lists. */
export const selectObjectsModuleList = createSelectFilteredObjects(selectObjectsModuleFoundObjects);

/** The same as ids: the same list as long as no row comes, goes or moves. */
export const selectObjectsModuleListSorted = createSelector(
  [selectObjectsModuleList],
  getObjectIds,
  keepSameList,
);
