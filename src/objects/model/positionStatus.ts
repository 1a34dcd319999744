import { isNumber } from '@/core/numbers';
import type { MaybeObject } from './enrichedObject';
import { isAsset } from './objectClasses';
import { getObjectIgnitionOn, getObjectIsInactive } from './objectGetters';

// Filters run these for the whole fleet, so they read the fields directly.
const isActive = (object: MaybeObject): object is NonNullable<MaybeObject> =>
  object?.isInactive === false;

/** An active vehicle is in exactly one of the following three states. */
export const isObjectPositionStatusMoving = (object: MaybeObject): boolean =>
  isActive(object) && !!object.ignitionOn && !(object.standStill ?? true);
/** Stationary with the ignition on. */
export const isVehiclePositionStatusParking = (object: MaybeObject): boolean =>
  isActive(object) && !!object.ignitionOn && (object.standStill ?? true);
/** Ignition off. */
export const isVehiclePositionStatusParkingInactive = (object: MaybeObject): boolean =>
  isActive(object) && !object.ignitionOn;

/** An asset is either moving or at a standstill. Inactive assets count as at a standstill. */
const isAssetPositionStatusStandstill = (object: MaybeObject): boolean =>
  !isObjectPositionStatusMoving(object);

/**
 * The first of these predicates that holds picks the status icon. Unknown objects show as asleep.
 */
export const showSleepingLettersIcon = (object: MaybeObject): boolean =>
  !isAsset(object) && getObjectIsInactive(object);
export const showParkingInactiveIcon = (object: MaybeObject): boolean =>
  isAsset(object)
    ? isAssetPositionStatusStandstill(object)
    : isVehiclePositionStatusParkingInactive(object);
export const showParkingIcon = (object: MaybeObject): boolean =>
  !isAsset(object) && isVehiclePositionStatusParking(object);

/** The rotation of the driving icon. */
export const getDegreeFromCourse = (course: unknown): number =>
  isNumber(course) && course >= 0 && course <= 360 ? course : 0;

/** Orders objects as moving, stationary with the ignition on, parked, inactive. */
export function getObjectStatusSortIndex(object: MaybeObject): number {
  if (!object) return 5;
  if (isObjectPositionStatusMoving(object)) return 1;
  if (isAsset(object)) return 3;
  if (getObjectIsInactive(object)) return 4;
  return getObjectIgnitionOn(object) ? 2 : 3;
}
