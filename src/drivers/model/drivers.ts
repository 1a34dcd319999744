import type { Records } from '@/core/records';
import type { Driver } from '@/vocabulary/drivers';

export type MaybeDriver = Driver | null | undefined;

/** Not kept in the store: no screen shows these, and they must not reach the device's cache. */
export const PRIVATE_FIELDS = [
  'city',
  'countryCode',
  'email',
  'pin',
  'privatePhone',
  'street',
  'zip',
] as const;

export const getDriverDriverId = (driver: MaybeDriver): string => driver?.driverId ?? '';

/** The object that the driver is assigned to, in any role. */
export const getObjectIdFromDriver = (driver: MaybeDriver): string =>
  driver?.objectAssignment?.objectId ?? '';

export const filterDriverByDriverStatus = (driver: MaybeDriver): boolean => driver?.active === true;

/** Everyone assigned to the object: co-drivers, workers and inactive drivers too. */
export const filterDriversByObjectId = (
  objectId: string | null | undefined,
  drivers: Records<Driver>,
): Driver[] =>
  objectId
    ? Object.values(drivers).filter((driver) => getObjectIdFromDriver(driver) === objectId)
    : [];
