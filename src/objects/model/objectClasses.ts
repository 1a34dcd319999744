import { ObjectClasses } from '@/vocabulary/objectTypes';
import type { MaybeObject } from './enrichedObject';
import { LINK_DEVICE_TYPES } from './linkDeviceTypes';
import { getObjectClass } from './objectGetters';

/** A generic object is neither a vehicle nor an asset, but lists group it with the vehicles. */
export const OBJECT_CLASS = { ...ObjectClasses, GENERIC: 'GENERIC' } as const;

/** Lowest first. */
const OBJECT_CLASS_SORT_ORDER: readonly string[] = [
  OBJECT_CLASS.GENERIC,
  OBJECT_CLASS.EQUIPMENT,
  OBJECT_CLASS.MACHINERY,
  OBJECT_CLASS.TRAILER,
  OBJECT_CLASS.VEHICLE,
];

export const isTrailer = (object: MaybeObject): boolean =>
  getObjectClass(object) === OBJECT_CLASS.TRAILER;

const ASSET_CLASSES: readonly string[] = [
  OBJECT_CLASS.EQUIPMENT,
  OBJECT_CLASS.MACHINERY,
  OBJECT_CLASS.TRAILER,
];
export function isAsset(object: MaybeObject): boolean {
  return ASSET_CLASSES.includes(object?.objectClass ?? '');
}

/** An object without a class is a vehicle: the API introduced classes along with assets. */
export const isVehicle = (object: MaybeObject): boolean =>
  object != null && (getObjectClass(object) || OBJECT_CLASS.VEHICLE) === OBJECT_CLASS.VEHICLE;

/** An asset that is tracked only through its tyre-monitoring device. */
export function isTpmsAsset(object: MaybeObject): boolean {
  return object?.linkDeviceType === LINK_DEVICE_TYPES.TPMSASSET && isAsset(object);
}

/** -1 for an unknown class. */
export const getObjectClassSortValue = (object: MaybeObject): number =>
  OBJECT_CLASS_SORT_ORDER.indexOf(getObjectClass(object));
