import { type AccountSettings, getSettingValue } from '@/account/model/settings';
import { isNumber } from '@/core/numbers';
import { isValidString } from '@/core/strings';
import type { VehicleObject } from '@/vocabulary/vehicleObject';
import { isTpmsAsset } from './objectClasses';

/** The number of days without a report after which an object is greyed out. */
const OBJECT_GREY_DAYS = 'ObjectGreyDays';

const MINUTE = 60_000;
const DAY = 86_400_000;

export function getObjectGreyDays(settings: AccountSettings | undefined): number {
  const value = getSettingValue(settings, OBJECT_GREY_DAYS).trim();
  return value !== '' && isNumber(Number(value)) ? Number(value) : 7;
}

/**
 * Objects that last reported at or before this time are inactive. Counts from the end of the
 * current minute, so with zero days even an object that has just reported is inactive.
 */
export const getInactivityLimit = (currentMinute: number, greyDays: number): string => {
  const limit = currentMinute + MINUTE - Math.round(greyDays) * DAY;
  // Clamp, so that a huge number of days means "never" rather than an invalid date.
  return `${new Date(Math.max(0, limit)).toISOString().slice(0, 19)}Z`;
};

/**
 * Based on the last standstill message, even while the object moves. Tyre-monitoring devices report
 * no standstills, so their last GPS time is used instead.
 */
export function isObjectInactive(object: VehicleObject, limit: string): boolean {
  const reportTime = isTpmsAsset(object) ? object.lastGpsTime : object.standstillMsgTime;
  if (!isValidString(reportTime)) return true;
  // UTC timestamps sort lexicographically, which saves parsing dates for a large fleet.
  return reportTime.endsWith('Z')
    ? reportTime <= limit
    : Date.parse(reportTime) <= Date.parse(limit);
}
