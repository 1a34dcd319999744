/*
 * Reads single fields from an object that may be missing and puts a default in place of null or
 * undefined. Two factories build most of the getters: the general one keeps values such as 0,
 * false and '', while the text one also trims and rejects anything that is not a string. The
 * formatting, sorting and status code relies on these defaults, so changing one changes what
 * incomplete objects look like there.
 */
import { LogBookModes } from '@/vocabulary/logbook';
import { isValidPosition } from '@/vocabulary/positions';
import type { EnrichedObject, MaybeObject } from './enrichedObject';

/** Keeps the defaults for missing fields in one place. */
const createGetter =
  <Key extends keyof EnrichedObject, Default>(key: Key, defaultValue: Default) =>
  (object: MaybeObject) =>
    object?.[key] ?? defaultValue;

const createTextGetter =
  (key: 'destination' | 'licensePlate' | 'name' | 'number') =>
  (object: MaybeObject): string => {
    // The type check covers a missing object, null and non-text values at once. Blank text such as
    // "  " becomes '', which lets callers choose a fallback with `||`.
    const text = object?.[key];
    return typeof text === 'string' ? text.trim() : '';
  };

export const getObjectIds = (objects: readonly EnrichedObject[]): readonly string[] =>
  objects.map(({ objectId }) => objectId);

export const getObjectDestination = createTextGetter('destination');
export const getObjectLicensePlate = createTextGetter('licensePlate');
export const getObjectName = createTextGetter('name');
export const getObjectNumber = createTextGetter('number');

export const getObjectClass = createGetter('objectClass', '');
export const getObjectColor = createGetter('color', '');
export const getObjectCourse = createGetter('course', undefined);
export const getObjectEta = createGetter('eta', '');
export const getObjectIgnitionOn = createGetter('ignitionOn', false);
export const getObjectImageId = createGetter('imageId', undefined);
/**
 * Without this field an object counts as inactive, which matches `isActive` in the position status
 * code, where only an explicit false is active.
 */
export const getObjectIsInactive = createGetter('isInactive', true);
export const getObjectLastGpsTime = createGetter('lastGpsTime', '');
export const getObjectLogbookMode = createGetter('logbookMode', LogBookModes.UNKNOWN);
export const getObjectSpeed = createGetter('speed', 0);
/**
 * An object that does not say whether it stands still is taken to be standing, so it is not shown
 * as moving by mistake.
 */
export const getObjectStandStill = createGetter('standStill', true);
export const getObjectStandstillMsgTime = createGetter('standstillMsgTime', '');
export const getObjectStealthMode = createGetter('stealthMode', '');
export const getObjectStealthModeMsgTime = createGetter('stealthModeMsgTime', '');
export const getObjectType = createGetter('type', '');

export const isValidObjectPosition = (object: MaybeObject): boolean =>
  isValidPosition(object?.position);
