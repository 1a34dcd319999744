import { createActions } from '@/core/resource/actions';
import { createReducer } from '@/core/resource/createReducer';
import type { Records } from '@/core/resource/resourceState';
import { createSelectors } from '@/core/resource/selectors';
import type { DriverGroupDriver } from '@/vocabulary/drivers';

/** Which driver belongs to which group. */
export const DRIVER_GROUP_DRIVERS_RESOURCE_NAME = 'driverGroupDrivers';
export const DRIVER_GROUP_DRIVERS_RESOURCE_KEY = 'driverGroupDriverId';

export const {
  requestAction: requestDriverGroupDrivers,
  refreshAction: refreshDriverGroupDrivers,
} = createActions({ resourceName: DRIVER_GROUP_DRIVERS_RESOURCE_NAME });

export const handleDriverGroupDrivers = createReducer<Records<DriverGroupDriver>>({
  resourceName: DRIVER_GROUP_DRIVERS_RESOURCE_NAME,
  resourceKey: DRIVER_GROUP_DRIVERS_RESOURCE_KEY,
});
export const driverGroupDriversReducer = {
  [DRIVER_GROUP_DRIVERS_RESOURCE_NAME]: handleDriverGroupDrivers,
};

export const {
  selectorForResourceData: selectDriverGroupDriversData,
  selectorForResourceIsFetching: selectDriverGroupDriversIsFetching,
} = createSelectors<Records<DriverGroupDriver>>({
  resourceName: DRIVER_GROUP_DRIVERS_RESOURCE_NAME,
});
