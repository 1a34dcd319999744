import { type AccountSettings, getSettingValue } from '@/account/model/settings';
import { isNumber } from '@/core/numbers';
import { isValidString } from '@/core/strings';
import type { VehicleObject } from '@/vocabulary/vehicleObject';
import { isTpmsAsset } from './objectClasses';

/** For how many days an object may be silent before it is shown in grey. */
export const OBJECT_GREY_DAYS = 'ObjectGreyDays';

const MINUTE = 60_000;
const DAY = 86_400_000;

export function getObjectGreyDays(settings: AccountSettings | undefined, fallback = 7): number {
  const value = getSettingValue(settings, OBJECT_GREY_DAYS).trim();
  return value !== '' && isNumber(Number(value)) ? Number(value) : fallback;
}

/**
 * The last moment at which silence counts as inactivity. The present minute counts as over: an account
 * that allows no days has no active objects, not even those that reported a moment ago.
 */
export const getInactivityLimit = (currentMinute: number, greyDays: number): string => {
  const limit = currentMinute + MINUTE - Math.round(greyDays) * DAY;
  // More days than a date can go back mean never.
  return `${new Date(Math.max(0, limit)).toISOString().slice(0, 19)}Z`;
};

/**
 * The last stand of an object counts, also while it moves; a device that watches only tyres reports
 * no stands.
 */
export function isObjectInactive(object: VehicleObject, limit: string): boolean {
  const reportTime = isTpmsAsset(object) ? object.lastGpsTime : object.standstillMsgTime;
  if (!isValidString(reportTime)) return true;
  // The service tells UTC, where the earlier text is the earlier time: a large fleet is read faster.
  return reportTime.endsWith('Z')
    ? reportTime <= limit
    : Date.parse(reportTime) <= Date.parse(limit);
}
