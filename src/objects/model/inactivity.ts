import { type AccountSettings, getSettingValue } from '@/account/model/settings';
import { isNumber } from '@/core/numbers';
import { isValidString } from '@/core/strings';
import { getTimeInMs } from '@/intl/model/dates';
import type { VehicleObject } from '@/vocabulary/vehicleObject';
import { isTpmsAsset } from './objectClasses';

/** For how many days an object may be silent before it is shown in grey. */
export const OBJECT_GREY_DAYS = 'ObjectGreyDays';

const DAY = 86_400_000;

export function getObjectGreyDays(settings: AccountSettings | undefined, fallback = 7): number {
  const value = getSettingValue(settings, OBJECT_GREY_DAYS).trim();
  return value !== '' && isNumber(Number(value)) ? Number(value) : fallback;
}

/**
 * When the object turns inactive, in milliseconds since 1970. Its last stand counts, also while it
 * moves; a device that watches only tyres reports no stands.
 */
export function getInactiveFrom(object: VehicleObject, greyDays: number): number {
  const reportTime = isTpmsAsset(object) ? object.lastGpsTime : object.standstillMsgTime;
  if (!isValidString(reportTime)) return Number.NEGATIVE_INFINITY;
  const time = getTimeInMs(reportTime);
  return Number.isNaN(time) ? Number.POSITIVE_INFINITY : time + Math.round(greyDays) * DAY;
}
