/*
 * Turns the fields of an object, or of no object at all, into text for display, in many cases with
 * a dash where there is nothing to show. Values come mainly through the getters, so missing fields
 * already carry their defaults here. The position status line is built from the speed, the time
 * that stealth mode allows and the place. The shown destination puts the hiding rules in front of
 * the plain one. Object search reuses the place, status and destination texts, so a change to
 * their wording also changes what a search finds.
 */
import { formatLocationOrFallbackToShortPosition } from '@/addresses/model/formatPlace';
import { isNumber } from '@/core/numbers';
import { combineStrings } from '@/core/strings';
import { isToday } from '@/intl/model/dates';
import { formatDateOnly, formatDateTime, formatTime } from '@/intl/model/formatDates';
import { formatDistance, formatSpeed } from '@/intl/model/formatQuantities';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import { translate } from '@/intl/model/translate';
import type { MaybeObject } from './enrichedObject';
import { isVehicle, OBJECT_CLASS } from './objectClasses';
import {
  getObjectClass,
  getObjectDestination,
  getObjectEta,
  getObjectIgnitionOn,
  getObjectLicensePlate,
  getObjectName,
  getObjectNumber,
  getObjectSpeed,
} from './objectGetters';
import { isObjectPositionStatusMoving } from './positionStatus';
import { getObjectTime, shouldHideObjectDestination } from './stealth';

const { MDASH } = HTML_ENTITIES;

/**
 * Generic objects and objects without a class have no entry, so `formatObjectClass` gives them a
 * dash.
 */
const CLASS_STRING_CODES: Readonly<Record<string, string>> = {
  [OBJECT_CLASS.EQUIPMENT]: 'cvl_asset-type-equipment',
  [OBJECT_CLASS.MACHINERY]: 'cvl_asset-type-machinery',
  [OBJECT_CLASS.TRAILER]: 'cvl_asset-type-trailer',
  [OBJECT_CLASS.VEHICLE]: 'mdx_vehicle',
};

/**
 * Uses `||` rather than `??` because the getter returns '' for a missing name and trims a blank
 * one to ''; both must end as the dash.
 */
export const formatObjectName = (object: MaybeObject): string => getObjectName(object) || MDASH;

export const formatObjectNumber = (object: MaybeObject): string => getObjectNumber(object) || MDASH;

export const formatObjectLicensePlate = (object: MaybeObject): string =>
  getObjectLicensePlate(object) || MDASH;

/** The display name used throughout the app: number and name. */
export const formatObjectLabel = (object: MaybeObject, fallback: string = MDASH): string =>
  object?.label || fallback;

export function formatObjectClass(object: MaybeObject): string {
  const key = CLASS_STRING_CODES[getObjectClass(object)];
  return key ? translate(key) : MDASH;
}

/**
 * Only a missing object gives a dash. An object without an ignition value reads as off, since the
 * getter defaults to false.
 */
export const formatObjectIgnition = (object: MaybeObject): string =>
  object ? translate(getObjectIgnitionOn(object) ? 'cvl_on' : 'cvl_off') : MDASH;

/**
 * Tests for a number rather than for truthiness, so that a reading of 0 is still shown as a
 * distance.
 */
export const formatObjectOdometer = (object: MaybeObject): string =>
  isNumber(object?.odometer) ? formatDistance(object.odometer) : MDASH;

/** "(54 km/h)". Empty unless the vehicle is driving faster than 10 km/h. */
function formatObjectSpeed(object: MaybeObject): string {
  const speed = getObjectSpeed(object);
  // Moving requires `isInactive` to be exactly false, the ignition on and `standStill` false, so
  // an object that lacks one of these fields shows no speed. A speed of 10 gives '', 11 is
  // formatted.
  const isDriving = isVehicle(object) && isObjectPositionStatusMoving(object);
  return isDriving && isNumber(speed) && speed > 10 ? `(${formatSpeed(speed)})` : '';
}

/** ETA and destination. Requires the permission to view positions. */
export function formatObjectDestination(
  object: MaybeObject,
  hasCurrentPosition = false,
  fallback: string = MDASH,
): string {
  const destination = getObjectDestination(object);
  // The permission defaults to false here, unlike in `formatObjectPositionStatus`, so a caller
  // that leaves it out gets the fallback. An ETA without a destination is not shown either.
  if (!hasCurrentPosition || !destination) return fallback;
  return combineStrings([formatDateTime(getObjectEta(object), false, ''), destination]);
}

export interface PositionStatusOptions {
  /** The account's permission to view positions. */
  readonly hasCurrentPosition?: boolean;
  /** The account's "Hide.Speed" setting. */
  readonly hideSpeed?: boolean;
}

/** A saved address, a street address or a nearby place. */
export function formatObjectPlace(object: MaybeObject): string {
  // Returns '' instead of a dash because the place becomes one part of a longer line.
  if (!object) return '';
  const { knownAddress, locationDescription, positionDescription } = object;
  return (
    knownAddress ||
    formatLocationOrFallbackToShortPosition(locationDescription, positionDescription)
  );
}

/** "(54 km/h) 24/12, 14:30, Main Street 1" */
export function formatObjectPositionStatus(
  object: MaybeObject,
  { hasCurrentPosition = true, hideSpeed = false }: PositionStatusOptions = {},
): string {
  // Must stay first: speed, time and place all tell something about the position, so none may be
  // added without the permission.
  if (!hasCurrentPosition) return translate('cvl_unknown_location');
  const time = getObjectTime(object);
  const status = combineStrings(
    [
      isToday(time) ? '' : formatDateOnly(time, ''),
      formatTime(time, undefined, ''),
      formatObjectPlace(object),
    ],
    ', ',
  );
  // The speed stays outside the comma-separated list, so no comma follows it. For a report from
  // today the date is left out, as in "(54 km/h) 14:30, Main Street 1".
  return combineStrings([hideSpeed ? '' : formatObjectSpeed(object), status]);
}

/** ETA and destination, or a dash in stealth mode, on a private trip or without a recent ETA. */
export const formatShownDestination = (
  object: MaybeObject,
  { hasCurrentPosition }: PositionStatusOptions,
): string =>
  shouldHideObjectDestination(object) ? MDASH : formatObjectDestination(object, hasCurrentPosition);
