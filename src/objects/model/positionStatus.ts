import { isNumber } from '@/core/numbers';
import type { MaybeObject } from './enrichedObject';
import { isAsset } from './objectClasses';
import { getObjectIgnitionOn, getObjectIsInactive, getObjectStandStill } from './objectGetters';

const isActive = (object: MaybeObject): boolean => !getObjectIsInactive(object);

/** Of vehicles one of these holds, or they are inactive. */
export const isVehiclePositionStatusDriving = (object: MaybeObject): boolean =>
  isActive(object) && getObjectIgnitionOn(object) && !getObjectStandStill(object);
/** It stands with its ignition on. */
export const isVehiclePositionStatusParking = (object: MaybeObject): boolean =>
  isActive(object) && getObjectIgnitionOn(object) && getObjectStandStill(object);
/** Its ignition is off. */
export const isVehiclePositionStatusParkingInactive = (object: MaybeObject): boolean =>
  isActive(object) && !getObjectIgnitionOn(object);

export const isObjectPositionStatusMoving = isVehiclePositionStatusDriving;

/** An asset moves or stands; one that is silent for long stands. */
export const isAssetPositionStatusMoving = isObjectPositionStatusMoving;
export const isAssetPositionStatusStandstill = (object: MaybeObject): boolean =>
  !isAssetPositionStatusMoving(object);

/** The status icons, of which the first that says yes is shown; an unknown object sleeps. */
export const showSleepingLettersIcon = (object: MaybeObject): boolean =>
  !isAsset(object) && getObjectIsInactive(object);
export const showParkingInactiveIcon = (object: MaybeObject): boolean =>
  isAsset(object)
    ? isAssetPositionStatusStandstill(object)
    : isVehiclePositionStatusParkingInactive(object);
export const showParkingIcon = (object: MaybeObject): boolean =>
  !isAsset(object) && isVehiclePositionStatusParking(object);
export const showDrivingIcon = (object: MaybeObject, hide = false): boolean =>
  !hide && isObjectPositionStatusMoving(object);

/** By how much the driving icon is turned. */
export const getDegreeFromCourse = (course: unknown): number =>
  isNumber(course) && course >= 0 && course <= 360 ? course : 0;

/** What moves comes first, then what could drive off, what stands, and what is silent. */
export function getObjectStatusSortIndex(object: MaybeObject): number {
  if (!object) return 5;
  if (isObjectPositionStatusMoving(object)) return 1;
  if (isAsset(object)) return 3;
  if (getObjectIsInactive(object)) return 4;
  return getObjectIgnitionOn(object) ? 2 : 3;
}
