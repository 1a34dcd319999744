/*
 * Derives the numbers shown in the filter: listed objects per class, matches per toggle, the
 * address counter and the text of the apply button. The navigation module name picks the object
 * list and the search term, while the apply button only asks whether the map is open. The class
 * and toggle counts are memoized because they run over whole object lists; the other two pass on
 * counters kept by the map and objects state.
 */
import { createSelector } from 'reselect';
import { keepEqual } from '@/core/keepEqual';
import type { Slots } from '@/core/listFilter';
import { getCounter } from '@/core/lists';
import type { State } from '@/core/types';
import { selectMapModuleSearchAddressesCounter } from '@/map/state/mapAddresses';
import { selectMapModuleCounter } from '@/map/state/mapFilter';
import { selectIsMapOpen } from '@/map/state/mapModule';
import { selectMapModuleFoundObjects } from '@/map/state/mapObjects';
import { NAVIGATOR_MODULE_NAMES } from '@/navigation/model/names';
import { selectNavigationModuleName } from '@/navigation/state/navigation';
import type { EnrichedObject } from '@/objects/model/enrichedObject';
import { countObjectsByType } from '@/objects/model/filterObjects';
import { selectObjectsDataValues } from '@/objects/state/enrichedObjects';
import {
  selectObjectFilter,
  selectObjectsModuleCounter,
  selectObjectsModuleFoundObjects,
} from '@/objects/state/filteredObjects';
import {
  createSelectClassCounts,
  selectAllClassCounts,
} from '@/objects/state/filteredObjectsCounts';
import { createObjectSearch } from '@/objects/state/objectSearch';
import { selectSearchTermByModuleName } from './searchTerm';

const { MAP_MODULE, OBJECTS_MODULE } = NAVIGATOR_MODULE_NAMES;
/**
 * One shared array, so the default branch returns the same reference on each call. A new literal
 * there would look like changed input to the memoized class counts.
 */
const NO_OBJECTS: Slots<EnrichedObject> = [];

/**
 * Feeds the shown half of the class counts. In a module other than the map or the objects tab the
 * list is empty, while the totals still come from selectAllClassCounts.
 */
function selectFoundObjects(state: State): Slots<EnrichedObject> {
  switch (selectNavigationModuleName(state)) {
    case MAP_MODULE:
      return selectMapModuleFoundObjects(state);
    case OBJECTS_MODULE:
      return selectObjectsModuleFoundObjects(state);
    default:
      return NO_OBJECTS;
  }
}

/** The current module's listed vehicles and assets out of their totals: "3/10". */
export const selectObjectSmartFilterObjectClassCount = createSelector(
  [createSelectClassCounts(selectFoundObjects), selectAllClassCounts],
  (shown, all) => ({
    assets: getCounter(shown.assets, all.assets),
    vehicles: getCounter(shown.vehicles, all.vehicles),
  }),
);

/** Counts the objects that each toggle adds to the list, or would add if it were on. */
export const selectObjectSmartFilterTypeCounts = createSelector(
  [
    createObjectSearch(selectObjectsDataValues).createSelectMatches(selectSearchTermByModuleName),
    selectObjectFilter,
  ],
  countObjectsByType,
  keepEqual,
);

/**
 * Passed on unchanged. Addresses are counted in the map state, so the module switch above plays no
 * part here.
 */
export const selectObjectSmartFilterAddressesCount = selectMapModuleSearchAddressesCounter;

/** The matching items out of all that the current module could show. */
export const selectObjectSmartFilterApplyButtonCount = (state: State): string =>
  selectIsMapOpen(state) ? selectMapModuleCounter(state) : selectObjectsModuleCounter(state);
