import { createSelector, createStructuredSelector, lruMemoize } from 'reselect';
import { selectHasCurrentPositionControlFlag } from '@/account/state/rights';
import { selectSettingsHideSpeed } from '@/account/state/settings';
import type { State } from '@/core/types';
import { selectIntlRevision } from '@/intl/state/intl';
import type { EnrichedObject } from '../model/enrichedObject';
import { createListFilter } from '../model/filterList';
import { createObjectFilter, createObjectTest } from '../model/filterObjects';
import { createObjectSortKeys } from '../model/objectSorting';
import { createObjectSearch } from '../model/searchObjects';
import { createSorter } from '../model/sorter';
import { selectObjectsDataValues } from './enrichedObjects';
import { selectObjectGroupsData, selectObjectIdsByObjectGroupId } from './groupedObjects';
import { selectObjectGroupObjectsAreKnown } from './objectGroupObjects';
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
import { keepSameList } from './sameList';

// The fleet is sorted as a whole and filtered afterwards: typing and filtering never sort anything.
const selectSortKeys = createSelector([selectObjectSmartFilterSelectedSorting], (sorting) =>
  createObjectSortKeys(sorting, {}),
);
const selectSortedObjects = createSelector(
  [selectObjectsDataValues, selectSortKeys],
  createSorter<EnrichedObject>(),
);

const NO_GROUPS: readonly string[] = [];

/** The user's choices for the open module. */
export const selectObjectFilter = createSelector(
  [
    createStructuredSelector({
      filters: selectObjectSmartFilterFilters,
      // As long as nobody knows who belongs to a group, a chosen one would empty the list.
      objectGroupIds: (state: State) =>
        selectObjectGroupObjectsAreKnown(state)
          ? selectObjectSmartFilterObjectGroupIds(state)
          : NO_GROUPS,
      objectGroups: selectObjectGroupsData,
      objectIdsByObjectGroupId: selectObjectIdsByObjectGroupId,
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
  [selectSortedObjects, selectFilterCriterion],
  createListFilter<EnrichedObject>(),
);

/** Finds objects by a text, wherever the user picks one: `objects.filter(search(term).test)`. */
export const selectObjectSearch = createSelector(
  [selectHasCurrentPositionControlFlag, selectSettingsHideSpeed, selectIntlRevision],
  (hasCurrentPosition, hideSpeed) => createObjectSearch({ hasCurrentPosition, hideSpeed }),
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
export const createSelectFilteredObjects = (selectSearchTerm: (state: State) => string) =>
  createSelector(
    [selectChosenObjects, createSelectSearchCriterion(selectSearchTerm)],
    createListFilter<EnrichedObject>(),
    keepSameList,
  );

export const getObjectIds = (objects: readonly EnrichedObject[]): readonly string[] =>
  objects.map(({ objectId }) => objectId);

/** What the objects tab lists, in the user's order. */
export const selectObjectsModuleList = createSelectFilteredObjects(selectObjectsModuleSearchTerm);

/** The same as ids: the same list as long as no row comes, goes or moves. */
export const selectObjectsModuleListSorted = createSelector(
  [selectObjectsModuleList],
  getObjectIds,
  keepSameList,
);
