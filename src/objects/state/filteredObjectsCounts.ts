import { createSelector } from 'reselect';
import { keepEqual } from '@/core/keepEqual';
import { createListFilter, type Slots } from '@/core/listFilter';
import { getCounter } from '@/core/lists';
import type { State } from '@/core/types';
import { translate } from '@/intl/model/translate';
import { selectIntlRevision } from '@/intl/state/intl';
import {
  selectMapModuleAddresses,
  selectMapModuleAddressesFiltered,
  selectMapModuleSearchAddressesCounter,
} from '@/map/state/mapAddresses';
import {
  selectMapModuleFoundObjects,
  selectMapModuleObjectsFiltered,
} from '@/map/state/mapObjects';
import { selectSearchTermByModuleName } from '@/map/state/searchTerm';
import { NAVIGATOR_MODULE_NAMES } from '@/navigation/model/names';
import { selectNavigationModuleName } from '@/navigation/state/navigation';
import type { EnrichedObject } from '../model/enrichedObject';
import { countObjectsByType } from '../model/filterObjects';
import { isAsset } from '../model/objectClasses';
import { selectObjectsDataValues } from './enrichedObjects';
import {
  selectObjectFilter,
  selectObjectsModuleFoundObjects,
  selectObjectsModuleList,
} from './filteredObjects';
import { createObjectSearch } from './objectSearch';

const { MAP_MODULE, OBJECTS_MODULE } = NAVIGATOR_MODULE_NAMES;
const NO_OBJECTS: Slots<EnrichedObject> = [];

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

const IS_ASSET = { test: isAsset };

function countByClass(objects: Slots<EnrichedObject>, assets: Slots<EnrichedObject>) {
  const counts = { assets: 0, vehicles: 0 };
  for (let place = 0; place < objects.length; place += 1) {
    if (assets[place]) counts.assets += 1;
    else if (objects[place]) counts.vehicles += 1;
  }
  return counts;
}

/** Incremental, because the header stays on screen while the whole fleet sends updates. */
const createSelectClassCounts = (selectObjects: (state: State) => Slots<EnrichedObject>) =>
  createSelector(
    [
      selectObjects,
      createSelector([selectObjects, () => IS_ASSET], createListFilter<EnrichedObject>()),
    ],
    countByClass,
    keepEqual,
  );
const selectAllClassCounts = createSelectClassCounts(selectObjectsDataValues);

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

export const selectObjectSmartFilterAddressesCount = selectMapModuleSearchAddressesCounter;

/** The matching items out of all that the current module could show. */
export function selectObjectSmartFilterApplyButtonCount(state: State): string {
  const total = selectObjectsDataValues(state).length;
  if (selectNavigationModuleName(state) === OBJECTS_MODULE) {
    return getCounter(selectObjectsModuleList(state).length, total);
  }
  return getCounter(
    selectMapModuleObjectsFiltered(state).length + selectMapModuleAddressesFiltered(state).length,
    total + selectMapModuleAddresses(state).length,
  );
}

export interface ObjectsModuleHeader {
  readonly counter: string;
  readonly title: string;
  /** Set only if the fleet has assets. */
  readonly additionalCounter?: string;
  readonly additionalTitle?: string;
}

export const selectObjectsModuleHeader = createSelector(
  [
    createSelectClassCounts(selectObjectsModuleFoundObjects),
    selectAllClassCounts,
    selectIntlRevision,
  ],
  (shown, all): ObjectsModuleHeader => ({
    counter: getCounter(shown.vehicles, all.vehicles),
    title: translate('cvl_vehicles'),
    ...(all.assets > 0 && {
      additionalCounter: getCounter(shown.assets, all.assets),
      additionalTitle: translate('cvl_assets'),
    }),
  }),
);
