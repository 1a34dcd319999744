import { createSelector } from 'reselect';
import { findRecord, mapValues, omit } from '@/core/records';
import type { State } from '@/core/types';
import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import type { Driver } from '@/vocabulary/drivers';
import { driverPropType } from '@/vocabulary/drivers';
import { filterDriverByDriverStatus, PRIVATE_FIELDS } from '../model/drivers';

const withoutPrivateFields = (driver: Driver): Driver =>
  PRIVATE_FIELDS.some((field) => field in driver) ? omit(driver, ...PRIVATE_FIELDS) : driver;

/** The account's active drivers. */
export const driversResource = defineResource({
  name: 'drivers',
  key: 'driverId',
  schema: driverPropType,
  route: ROUTES.DRIVERS,
  query: { active: true },
  cache: true,
  refreshOnResume: true,
  poll: { interval: 60_000, modules: ['drivers', 'map', 'messages', 'objects'] },
  live: { modules: ['drivers', 'map', 'messages', 'objects', 'orders'] },
  normalize: (slice) => ({ ...slice, data: mapValues(slice.data, withoutPrivateFields) }),
});

export const {
  request: requestDrivers,
  selectData: selectDriversData,
  selectIsFetching: selectDriversIsFetching,
} = driversResource;

/** The active drivers. */
export const selectDriversDataValues = createSelector([selectDriversData], (drivers) =>
  Object.values(drivers).filter(filterDriverByDriverStatus),
);

/** Finds inactive drivers too. */
export const createSelectDriverByDriverId =
  (driverId: string | null | undefined) =>
  (state: State): Driver | undefined =>
    findRecord(selectDriversData(state), driverId);
