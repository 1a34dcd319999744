import { omit } from '@/core/records';
import type { SliceReducer } from '@/core/reducers';
import { createActions } from '@/core/resource/actions';
import { createReducer } from '@/core/resource/createReducer';
import type { Records, ResourceState } from '@/core/resource/resourceState';
import { createSelectors } from '@/core/resource/selectors';
import type { Driver } from '@/vocabulary/drivers';

/** The active drivers of the account. */
export const DRIVERS_RESOURCE_NAME = 'drivers';
export const DRIVERS_RESOURCE_KEY = 'driverId';

export const { requestAction: requestDrivers, refreshAction: refreshDrivers } = createActions({
  resourceName: DRIVERS_RESOURCE_NAME,
});

/** No screen shows these, and the store is kept on the device, where they do not belong. */
const PRIVATE_FIELDS = [
  'city',
  'countryCode',
  'email',
  'pin',
  'privatePhone',
  'street',
  'zip',
] as const;

const withoutPrivateFields = (driver: Driver): Driver =>
  PRIVATE_FIELDS.some((field) => field in driver) ? omit(driver, ...PRIVATE_FIELDS) : driver;

const reduceDrivers = createReducer<Records<Driver>>({
  resourceName: DRIVERS_RESOURCE_NAME,
  resourceKey: DRIVERS_RESOURCE_KEY,
});

export const handleDrivers: SliceReducer<ResourceState<Records<Driver>>> = (state, action) => {
  const next = reduceDrivers(state, action);
  if (next.data === state?.data) return next;
  const drivers = Object.entries(next.data).map(([id, driver]) => [
    id,
    withoutPrivateFields(driver),
  ]);
  return { ...next, data: Object.fromEntries(drivers) };
};
export const driversReducer = { [DRIVERS_RESOURCE_NAME]: handleDrivers };

export const {
  selectorForResourceData: selectDriversData,
  selectorForResourceIsFetching: selectDriversIsFetching,
} = createSelectors<Records<Driver>>({ resourceName: DRIVERS_RESOURCE_NAME });
