import { formatLocationOrFallbackToShortPosition } from '@/addresses/model/formatPlace';
import { isNumber, isValidNumber } from '@/core/numbers';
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

const CLASS_STRING_CODES: Readonly<Record<string, string>> = {
  [OBJECT_CLASS.EQUIPMENT]: 'cvl_asset-type-equipment',
  [OBJECT_CLASS.MACHINERY]: 'cvl_asset-type-machinery',
  [OBJECT_CLASS.TRAILER]: 'cvl_asset-type-trailer',
  [OBJECT_CLASS.VEHICLE]: 'mdx_vehicle',
};

export const formatObjectName = (object: MaybeObject, fallback: string = MDASH): string =>
  getObjectName(object, fallback);

export const formatObjectNumber = (object: MaybeObject, fallback: string = MDASH): string =>
  getObjectNumber(object, fallback);

export const formatObjectLicensePlate = (object: MaybeObject, fallback: string = MDASH): string =>
  getObjectLicensePlate(object, fallback);

/** The display name used throughout the app: number and name. */
export const formatObjectLabel = (object: MaybeObject, fallback: string = MDASH): string =>
  object?.label || fallback;

export function formatObjectClass(object: MaybeObject, fallback: string = MDASH): string {
  const key = CLASS_STRING_CODES[getObjectClass(object)];
  return key ? translate(key) : fallback;
}

export const formatObjectIgnition = (object: MaybeObject, fallback: string = MDASH): string =>
  object ? translate(getObjectIgnitionOn(object) ? 'cvl_on' : 'cvl_off') : fallback;

export const formatObjectOdometer = (object: MaybeObject, fallback: string = MDASH): string =>
  isNumber(object?.odometer) ? formatDistance(object.odometer) : fallback;

/** "(54 km/h)". Returns the fallback unless the vehicle is driving faster than `minimumSpeed`. */
function formatObjectSpeed(
  object: MaybeObject,
  fallback: string = MDASH,
  minimumSpeed = 10,
): string {
  const speed = getObjectSpeed(object);
  const isDriving = isVehicle(object) && isObjectPositionStatusMoving(object);
  return isDriving && isValidNumber(speed) && speed > minimumSpeed
    ? `(${formatSpeed(speed)})`
    : fallback;
}

/** ETA and destination. Requires the permission to view positions. */
export function formatObjectDestination(
  object: MaybeObject,
  hasCurrentPosition = false,
  fallback: string = MDASH,
): string {
  const destination = getObjectDestination(object);
  if (!hasCurrentPosition || !destination) return fallback;
  return combineStrings([formatDateTime(getObjectEta(object), false, ''), destination]);
}

export interface PositionStatusOptions {
  /** The account's permission to view positions. */
  readonly hasCurrentPosition?: boolean;
  /** The account's "Hide.Speed" setting. */
  readonly hideSpeed?: boolean;
  readonly showTime?: boolean;
}

/** A saved address, a street address or a nearby place. */
export function formatObjectPlace(object: MaybeObject): string {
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
  { hasCurrentPosition = true, hideSpeed = false, showTime = true }: PositionStatusOptions = {},
): string {
  if (!hasCurrentPosition) return translate('cvl_unknown_location');
  const time = showTime ? getObjectTime(object) : '';
  const status = combineStrings(
    [
      isToday(time) ? '' : formatDateOnly(time, ''),
      formatTime(time, undefined, ''),
      formatObjectPlace(object),
    ],
    ', ',
  );
  return combineStrings([hideSpeed ? '' : formatObjectSpeed(object, ''), status]);
}

/** ETA and destination, or a dash in stealth mode, on a private trip or without a recent ETA. */
export const formatShownDestination = (
  object: MaybeObject,
  { hasCurrentPosition }: PositionStatusOptions,
): string =>
  shouldHideObjectDestination(object) ? MDASH : formatObjectDestination(object, hasCurrentPosition);
