/*
 * Inverts the driver records into a lookup from object id to driver, cached until the drivers
 * change.
 */
import { createSelector } from 'reselect';
import type { Records } from '@/core/records';
import type { State } from '@/core/types';
import { type Driver, DriverRoles } from '@/vocabulary/drivers';
import { selectDriversData } from './drivers';

/** The current driver of each object, excluding co-drivers and inactive drivers. */
export const selectDriversByObjectIds = createSelector(
  [selectDriversData],
  (drivers): Records<Driver> => {
    const driversByObjectIds: Record<string, Driver> = {};
    for (const driver of Object.values(drivers)) {
      const { driverRole, objectId } = driver.objectAssignment ?? {};
      if (driver.active && driverRole === DriverRoles.DRIVER && objectId) {
        // If two active drivers claim the same object, the later one in the records wins.
        driversByObjectIds[objectId] = driver;
      }
    }
    return driversByObjectIds;
  },
);

/**
 * Reads the shared lookup and caches nothing itself, so it may be created anew on each render.
 */
export const createSelectDriverByObjectId =
  (objectId: string) =>
  (state: State): Driver | undefined =>
    selectDriversByObjectIds(state)[objectId];
