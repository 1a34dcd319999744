import { createSelector } from 'reselect';
import { getCounter } from '@/core/lists';
import { isEqual } from '@/core/records';
import type { State } from '@/core/types';
import { translate } from '@/intl/model/translate';
import { selectIntlRevision } from '@/intl/state/intl';
import {
  selectMapModuleAddresses,
  selectMapModuleAddressesFiltered,
} from '@/map/state/mapAddresses';
import { selectMapModuleObjectsFiltered } from '@/map/state/mapObjects';
import { selectSearchTermByModuleName } from '@/map/state/searchTerm';
import { NAVIGATOR_MODULE_NAMES } from '@/navigation/model/names';
import { selectNavigationModuleName } from '@/navigation/state/navigation';
import { selectNavigationMoreMenuItems } from '@/navigation/state/tabs';
import type { EnrichedObject } from '../model/enrichedObject';
import { countObjectsByType } from '../model/filterObjects';
import { isAsset } from '../model/objectClasses';
import { selectObjectsDataValues } from './enrichedObjects';
import {
  createSelectSearchCriterion,
  selectObjectFilter,
  selectObjectsModuleList,
} from './filteredObjects';

const { MAP_MODULE, OBJECTS_MODULE } = NAVIGATOR_MODULE_NAMES;
const NO_OBJECTS: readonly EnrichedObject[] = [];

/** What the open module lists. */
export function selectObjectsDataByRouteName(state: State): readonly EnrichedObject[] {
  switch (selectNavigationModuleName(state)) {
    case MAP_MODULE:
      return selectMapModuleObjectsFiltered(state);
    case OBJECTS_MODULE:
      return selectObjectsModuleList(state);
    default:
      return NO_OBJECTS;
  }
}

/** Options of a selector of a small record, which mostly reads as before. */
const keepEqual = { memoizeOptions: { resultEqualityCheck: isEqual } } as const;

const countByClass = (objects: readonly EnrichedObject[]) => {
  const assets = objects.filter(isAsset).length;
  return { assets, vehicles: objects.length - assets };
};

/** How many vehicles and assets the open module lists, of all there are: "3/10". */
export const selectObjectSmartFilterObjectClassCount = createSelector(
  [selectObjectsDataByRouteName, selectObjectsDataValues],
  (list, all) => {
    const shown = countByClass(list);
    const total = countByClass(all);
    return {
      assets: getCounter(shown.assets, total.assets),
      vehicles: getCounter(shown.vehicles, total.vehicles),
    };
  },
  keepEqual,
);

/** How many objects each switch of the filter adds to the list, or would add if it were on. */
export const selectObjectSmartFilterTypeCounts = createSelector(
  [
    selectObjectsDataValues,
    selectObjectFilter,
    createSelectSearchCriterion(selectSearchTermByModuleName),
  ],
  (objects, filter, search) => countObjectsByType(objects, filter, search?.test),
  keepEqual,
);

/** How many addresses the map shows of those that it could. */
export const selectObjectSmartFilterAddressesCount = (state: State): string =>
  getCounter(
    selectMapModuleAddressesFiltered(state).length,
    selectMapModuleAddresses(state).length,
  );

/** What the filter leaves of everything that the open module could show. */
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
  /** Only where there are assets. */
  readonly additionalCounter?: string;
  readonly additionalTitle?: string;
  /** The tab lies below "more". */
  readonly showBackButton: boolean;
}

export const selectObjectsModuleHeader = createSelector(
  [
    selectObjectsModuleList,
    selectObjectsDataValues,
    selectNavigationMoreMenuItems,
    selectIntlRevision,
  ],
  (list, all, moreMenuItems): ObjectsModuleHeader => {
    const shown = countByClass(list);
    const total = countByClass(all);
    return {
      counter: getCounter(shown.vehicles, total.vehicles),
      title: translate('cvl_vehicles'),
      ...(total.assets > 0 && {
        additionalCounter: getCounter(shown.assets, total.assets),
        additionalTitle: translate('cvl_assets'),
      }),
      showBackButton: moreMenuItems.includes(OBJECTS_MODULE),
    };
  },
  keepEqual,
);
