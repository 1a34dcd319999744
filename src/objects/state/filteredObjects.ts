import { createSelector, createStructuredSelector, weakMapMemoize } from 'reselect';
import { selectHasViewObjectGroupControlFlag } from '@/account/state/permissions';
import { createListFilter, type Slots } from '@/core/listFilter';
import { getCounter } from '@/core/lists';
import { arrange, createRanking } from '@/core/ranking';
import { keepSameList } from '@/core/sameList';
import type { State } from '@/core/types';
import { selectHighestObjectEventsLevelByObjectId } from '@/notifications/state/objectEventsCount';
import type { EnrichedObject } from '../model/enrichedObject';
import { createObjectFilter, createObjectTest } from '../model/filterObjects';
import { getObjectIds } from '../model/objectGetters';
import { createObjectSortKeys } from '../model/objectSorting';
import { selectObjectsDataValues } from './enrichedObjects';
import { selectObjectGroupObjectsData } from './objectGroupObjects';
import { _selectObjectGroupsData } from './objectGroups';
import { createObjectSearch } from './objectSearch';
import {
  selectIsNoObjectSmartFilterActive,
  selectObjectSmartFilterFilters,
  selectObjectSmartFilterObjectGroupIds,
  selectObjectSmartFilterSelectedSorting,
  selectObjectSmartFilterShowAssets,
  selectObjectSmartFilterShowVehicles,
} from './objectSmartFilter';
import { selectIsObjectFilterLoaded } from './objectsLoadStatus';
import { selectObjectsModuleSearchTerm } from './objectsModule';

const selectSortKeys = createSelector(
  [selectObjectSmartFilterSelectedSorting, selectHighestObjectEventsLevelByObjectId],
  createObjectSortKeys,
);
// Rank the whole fleet once, so that typing and filtering never trigger a sort. Each sort order has
// its own ranking, because the map and the objects tab can differ.
const getRank = weakMapMemoize((_sorting: object) => createRanking<EnrichedObject>());
const selectRanking = createSelector(
  [selectObjectsDataValues, selectSortKeys, selectObjectSmartFilterSelectedSorting],
  (objects, sortKeys, sorting) => getRank(sorting)(objects, sortKeys),
);

const NO_GROUPS: readonly string[] = [];

/** The current module's filter. */
export const selectObjectFilter = createSelector(
  [
    createStructuredSelector({
      filters: selectObjectSmartFilterFilters,
      memberships: selectObjectGroupObjectsData,
      objectGroupIds: (state: State) =>
        selectHasViewObjectGroupControlFlag(state)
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
  [selectObjectFilter, selectIsNoObjectSmartFilterActive, selectIsObjectFilterLoaded],
  (filter, isNoneActive, isLoaded) =>
    isNoneActive ? undefined : { test: isLoaded ? createObjectTest(filter) : () => false },
);
const selectChosenObjects = createSelector(
  [selectObjectsDataValues, selectFilterCriterion],
  createListFilter<EnrichedObject>(),
);

const search = createObjectSearch(selectChosenObjects);

export const prepareObjectsSearch = search.prepare;

/** Creates a selector for the objects that match the current module's filter and a search term. */
export const createSelectFoundObjects = search.createSelectSlots;

/** Creates a selector that puts the matching objects in the user's sort order. */
export const createSelectFilteredObjects = (
  selectFoundObjects: (state: State) => Slots<EnrichedObject>,
) => createSelector([selectFoundObjects, selectRanking], arrange<EnrichedObject>, keepSameList);

export const selectObjectsModuleFoundObjects = createSelectFoundObjects(
  selectObjectsModuleSearchTerm,
);

const selectObjectsModuleList = createSelectFilteredObjects(selectObjectsModuleFoundObjects);

/** Listed objects out of the whole fleet: "3/10". */
export const selectObjectsModuleCounter = (state: State): string =>
  getCounter(selectObjectsModuleList(state).length, selectObjectsDataValues(state).length);

/** Whether to badge the filter button, because a filter or search may be hiding objects. */
export const selectObjectsModuleShowFilterActive = (state: State): boolean =>
  !selectIsNoObjectSmartFilterActive(state) || selectObjectsModuleSearchTerm(state) !== '';

/** The ids of the listed objects. Keeps its identity until a row is added, removed or moved. */
export const selectObjectsModuleListSorted = createSelector(
  [selectObjectsModuleList],
  getObjectIds,
  keepSameList,
);
