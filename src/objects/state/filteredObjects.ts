import { createSelector, createStructuredSelector } from 'reselect';
import { createListFilter, type Slots } from '@/core/listFilter';
import { arrange, createRanking } from '@/core/ranking';
import { keepSameList } from '@/core/sameList';
import type { State } from '@/core/types';
import { selectHighestObjectEventsLevelByObjectId } from '@/notifications/state/objectEventsCount';
import type { EnrichedObject } from '../model/enrichedObject';
import { createObjectFilter, createObjectTest } from '../model/filterObjects';
import { getObjectIds } from '../model/objectGetters';
import { createObjectSortKeys } from '../model/objectSorting';
import { selectObjectsDataValues } from './enrichedObjects';
import {
  selectObjectGroupObjectsAreKnown,
  selectObjectGroupObjectsData,
} from './objectGroupObjects';
import { _selectObjectGroupsData } from './objectGroups';
import { createObjectSearch } from './objectSearch';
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
// Rank the whole fleet once, so that typing and filtering never trigger a sort.
const selectRanking = createSelector(
  [selectObjectsDataValues, selectSortKeys],
  createRanking<EnrichedObject>(),
);

const NO_GROUPS: readonly string[] = [];

/** The current module's filter. */
export const selectObjectFilter = createSelector(
  [
    createStructuredSelector({
      filters: selectObjectSmartFilterFilters,
      memberships: selectObjectGroupObjectsData,
      // Ignore selected groups until memberships have loaded, or the list would be empty.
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

const search = createObjectSearch(selectChosenObjects);

export const prepareObjectsSearch = search.prepare;

/** Creates a selector for the objects that match the current module's filter and a search term. */
export const createSelectFoundObjects = (selectSearchTerm: (state: State) => string) =>
  search.createSelectSlots((state) =>
    selectObjectSmartFilterShowFilterActive(state) ? selectSearchTerm(state) : '',
  );

/** Creates a selector that puts the matching objects in the user's sort order. */
export const createSelectFilteredObjects = (
  selectFoundObjects: (state: State) => Slots<EnrichedObject>,
) => createSelector([selectFoundObjects, selectRanking], arrange<EnrichedObject>, keepSameList);

export const selectObjectsModuleFoundObjects = createSelectFoundObjects(
  selectObjectsModuleSearchTerm,
);

export const selectObjectsModuleList = createSelectFilteredObjects(selectObjectsModuleFoundObjects);

/** The ids of the listed objects. Keeps its identity until a row is added, removed or moved. */
export const selectObjectsModuleListSorted = createSelector(
  [selectObjectsModuleList],
  getObjectIds,
  keepSameList,
);
