import { createSelector, createStructuredSelector } from 'reselect';
import {
  selectHasDriversTrimoScoreControlFlag,
  selectRdtEnabled,
} from '@/account/state/permissions';
import { createListFilter } from '@/core/listFilter';
import { createListSearch } from '@/core/listSearch';
import { getCounter } from '@/core/lists';
import { arrange, createRanking } from '@/core/ranking';
import { getLoadStatus } from '@/core/resource/loadStatus';
import { keepLast, keepSameList } from '@/core/sameList';
import type { State } from '@/core/types';
import { selectCurrentMinute } from '@/intl/state/clock';
import { selectIntlRevision } from '@/intl/state/intl';
import { selectObjectsData } from '@/objects/state/enrichedObjects';
import { getDriverSortKeys } from '../model/driverSorting';
import { getObjectIdFromDriver } from '../model/drivers';
import { createEnhanceDrivers, type EnhancedDriver } from '../model/enhanceDrivers';
import { INITIAL_CHOICES } from '../model/filterChoices';
import { createDriverFilter } from '../model/filterDrivers';
import { createGetDriverSearchText } from '../model/searchDrivers';
import { driverGroupDriversResource } from './driverGroupDrivers';
import { driverGroupsResource, selectDriverGroupsData } from './driverGroups';
import { selectDriverKpisData, selectDriverTrimoScoreThresholds } from './driverKpis';
import { driversResource, selectDriversDataValues } from './drivers';
import {
  selectDriversSmartFilterDriverGroupIds,
  selectDriversSmartFilterFilters,
  selectDriversSmartFilterSearchTerm,
  selectDriversSmartFilterSelectedSorting,
} from './driversSmartFilter';
import { selectDriverGroupIdsByDriverId } from './groupedDrivers';
import { selectRdtData } from './rdt';

// Vehicles move constantly but keep their labels, so a live change of the fleet stops here.
const selectObjectLabels = createSelector(
  [selectDriversDataValues, selectObjectsData],
  (drivers, objects) =>
    drivers.map((driver) => objects[getObjectIdFromDriver(driver)]?.label ?? ''),
  keepSameList,
);

const selectDriversModuleEnhancedDrivers = createSelector(
  [selectDriversDataValues, selectObjectLabels, selectDriverKpisData, selectRdtData],
  createEnhanceDrivers(),
  keepSameList,
);

const selectFilter = createSelector(
  [
    createStructuredSelector({
      filters: selectDriversSmartFilterFilters,
      groupIdsByDriverId: selectDriverGroupIdsByDriverId,
      groups: selectDriverGroupsData,
      hasTrimoScore: selectHasDriversTrimoScoreControlFlag,
      // Ignore selected groups until they have loaded, or the list would be empty.
      selectedGroupIds: (state: State) =>
        driverGroupsResource.selectIsKnown(state) && driverGroupDriversResource.selectIsKnown(state)
          ? selectDriversSmartFilterDriverGroupIds(state)
          : INITIAL_CHOICES.driverGroupIds,
      thresholds: selectDriverTrimoScoreThresholds,
    }),
  ],
  createDriverFilter,
);

const selectChosenDrivers = createSelector(
  [selectDriversModuleEnhancedDrivers, selectFilter],
  createListFilter<EnhancedDriver>(),
);

const search = createListSearch(
  selectChosenDrivers,
  createSelector(
    [selectRdtEnabled, selectCurrentMinute, selectIntlRevision],
    createGetDriverSearchText,
    keepLast,
  ),
);
const selectFoundDrivers = search.createSelectSlots(selectDriversSmartFilterSearchTerm);

export const prepareDriversSearch = search.prepare;

// Rank all drivers once, so that typing and filtering never trigger a sort.
const selectRanking = createSelector(
  [
    selectDriversModuleEnhancedDrivers,
    createSelector([selectDriversSmartFilterSelectedSorting], getDriverSortKeys),
  ],
  createRanking<EnhancedDriver>(),
);

/** The ids of the listed drivers. Keeps its identity until a row is added, removed or moved. */
export const selectDriversModuleListSorted = createSelector(
  [selectFoundDrivers, selectRanking],
  (drivers, ranking) => arrange(drivers, ranking).map(({ driverId }) => driverId),
  keepSameList,
);

export const selectDriversLoadStatus = (state: State) =>
  getLoadStatus(driversResource.select(state));

/** "3/12", or `undefined` until the drivers have loaded. */
export const selectDriversCounter = (state: State): string | undefined =>
  selectDriversLoadStatus(state) === 'loaded'
    ? getCounter(selectDriversModuleListSorted(state).length, selectDriversDataValues(state).length)
    : undefined;
