import { createActions } from '@/core/resource/actions';
import { createReducer } from '@/core/resource/createReducer';
import type { Records } from '@/core/resource/resourceState';
import { createSelectors } from '@/core/resource/selectors';
import type { DriverGroup } from '@/vocabulary/drivers';

/** The groups into which the account sorts its drivers; `driverGroupDrivers` says who belongs to them. */
export const DRIVER_GROUPS_RESOURCE_NAME = 'driverGroups';
export const DRIVER_GROUPS_RESOURCE_KEY = 'driverGroupId';

export const { requestAction: requestDriverGroups, refreshAction: refreshDriverGroups } =
  createActions({ resourceName: DRIVER_GROUPS_RESOURCE_NAME });

export const handleDriverGroups = createReducer<Records<DriverGroup>>({
  resourceName: DRIVER_GROUPS_RESOURCE_NAME,
  resourceKey: DRIVER_GROUPS_RESOURCE_KEY,
});
export const driverGroupsReducer = { [DRIVER_GROUPS_RESOURCE_NAME]: handleDriverGroups };

export const {
  /** The groups as the service sent them, without their members. */
  selectorForResourceData: _selectDriverGroupsData,
  selectorForResourceIsFetching: selectDriverGroupsIsFetching,
} = createSelectors<Records<DriverGroup>>({ resourceName: DRIVER_GROUPS_RESOURCE_NAME });
