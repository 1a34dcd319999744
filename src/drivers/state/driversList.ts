/*
 * Derives the list of driver ids shown on the drivers screen. Drivers are first enhanced with
 * object labels, KPIs and driving times, then filtered by the active choices, then searched, and
 * finally arranged by a ranking that is computed separately over all enhanced drivers. Filter data
 * is loaded per choice: `selectFilterResources` names what the active choices need, and both the
 * filter and the list status wait for exactly those resources. The counter compares the length of
 * the final list with the number of stored drivers.
 */
import { createSelector, createStructuredSelector } from 'reselect';
import {
  selectHasDriversTrimoScoreControlFlag,
  selectHasViewDriverGroupControlFlag,
  selectRdtEnabled,
} from '@/account/state/permissions';
import { createListFilter } from '@/core/listFilter';
import { createListSearch } from '@/core/listSearch';
import { getCounter, insertArrayIf } from '@/core/lists';
import { arrange, createRanking } from '@/core/ranking';
import { getLoadStatus, selectJoinedStatus } from '@/core/resource/loadStatus';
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
import {
  driverKpisResource,
  selectDriverKpisData,
  selectDriverTrimoScoreThresholds,
} from './driverKpis';
import { driversResource, selectDriversDataValues } from './drivers';
import {
  selectDriversSmartFilterDriverGroupIds,
  selectDriversSmartFilterFilters,
  selectDriversSmartFilterSearchTerm,
  selectDriversSmartFilterSelectedSorting,
} from './driversSmartFilter';
import { selectDriverGroupIdsByDriverId } from './groupedDrivers';
import { rdtResource, selectRdtData } from './rdt';

// Vehicles move constantly but keep their labels, so a live change of the fleet stops here.
const selectObjectLabels = createSelector(
  [selectDriversDataValues, selectObjectsData],
  (drivers, objects) =>
    drivers.map((driver) => objects[getObjectIdFromDriver(driver)]?.label ?? ''),
  keepSameList,
);

/**
 * The labels come as a list parallel to the drivers, with '' for a driver whose object is not
 * found. Both inputs must therefore derive from the same `selectDriversDataValues`, or labels
 * would end up on the wrong drivers.
 */
const selectDriversModuleEnhancedDrivers = createSelector(
  [selectDriversDataValues, selectObjectLabels, selectDriverKpisData, selectRdtData],
  createEnhanceDrivers(),
  keepSameList,
);

/**
 * Without the permission, a stored group choice is ignored and the initial one applies. The needed
 * resources and the filter both read the groups through here, so they cannot disagree on whether
 * groups count.
 */
const selectGroupIds = (state: State) =>
  selectHasViewDriverGroupControlFlag(state)
    ? selectDriversSmartFilterDriverGroupIds(state)
    : INITIAL_CHOICES.driverGroupIds;

/** What the filter tests, besides the drivers themselves. */
const selectFilterResources = createSelector(
  [selectDriversSmartFilterFilters, selectGroupIds],
  ({ happy, neutral, rdtInfringement, rdtViolation, sad }, groupIds) => [
    ...insertArrayIf(groupIds.length > 0, driverGroupsResource, driverGroupDriversResource),
    ...insertArrayIf(happy || neutral || sad, driverKpisResource),
    ...insertArrayIf(rdtInfringement || rdtViolation, rdtResource),
  ],
);

/**
 * The six inputs are bundled into one object because `createDriverFilter` takes named values. The
 * bundle is rebuilt when one of them changes, and a new filter is made only then.
 */
const selectFilter = createSelector(
  [
    createStructuredSelector({
      filters: selectDriversSmartFilterFilters,
      groupIdsByDriverId: selectDriverGroupIdsByDriverId,
      groups: selectDriverGroupsData,
      hasTrimoScore: selectHasDriversTrimoScoreControlFlag,
      selectedGroupIds: selectGroupIds,
      thresholds: selectDriverTrimoScoreThresholds,
    }),
  ],
  createDriverFilter,
);

/**
 * Passes no driver. A shared constant keeps the filter input identical between calls, where an
 * object made inline would look like a new filter each time.
 */
const NOTHING = { test: () => false };

/**
 * While a needed resource is not loaded, the list stays empty instead of showing drivers judged on
 * missing data. For example, with `happy` on and the KPIs still loading, `NOTHING` replaces the
 * real filter.
 */
const selectChosenDrivers = createSelector(
  [
    selectDriversModuleEnhancedDrivers,
    (state: State) =>
      selectJoinedStatus(state, selectFilterResources(state)) === 'loaded'
        ? selectFilter(state)
        : NOTHING,
  ],
  createListFilter<EnhancedDriver>(),
);

/**
 * The search runs on the drivers that passed the filter. Its text function is made anew when the
 * driving-time permission, the current minute or the language revision changes.
 */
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

/**
 * Covers the drivers alone, whatever filters are active, whereas `selectDriversListStatus` also
 * waits for the filter data.
 */
export const selectDriversLoadStatus = (state: State) =>
  getLoadStatus(driversResource.select(state));

/** The status of the filtered drivers. */
export const selectDriversListStatus = (state: State) =>
  selectJoinedStatus(state, selectFilterResources(state), driversResource);

/** "3/12", or `undefined` until the list has loaded. */
export const selectDriversCounter = (state: State): string | undefined =>
  selectDriversListStatus(state) === 'loaded'
    ? getCounter(selectDriversModuleListSorted(state).length, selectDriversDataValues(state).length)
    : undefined;
