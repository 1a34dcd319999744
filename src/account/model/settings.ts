import { isNumber } from '@/core/numbers';
import type { Records } from '@/core/records';
import { type Setting, settingNames } from '@/vocabulary/settings';

/** The user's server-side settings, by name. */
export type AccountSettings = Records<Setting>;

export const ADDRESS_COLOR_LABELS = 'AddressColorLabels';
const CO_BRANDING_STYLE = 'CoBrandingStyle';
const DUTCH_LOGBOOK_ENABLED = 'DutchLogbookEnabled';
const DRIVER_SCORE_BOUNDS = 'DriverScoreBounds';
const HIDE_SPEED = 'Hide.Speed';
const TRACKING_DATA_HIDDEN = 'TrackingDataHidden';

const knownSettings = new Set<string>([...settingNames, TRACKING_DATA_HIDDEN]);
export const getUnknownSettings = (settings: AccountSettings): string[] =>
  Object.keys(settings).filter((name) => !knownSettings.has(name));

/** The setting's first value as a string, or '' if it has none. */
export const getSettingValue = (settings: AccountSettings | undefined, name: string): string =>
  String(settings?.[name]?.values?.[0] ?? '');

/**
 * Booleans are sent as numbers: 1 is true and any other number false. Anything else yields the
 * fallback.
 */
function getBooleanSettingValue(
  settings: AccountSettings | undefined,
  name: string,
  fallback: boolean,
): boolean {
  const value = getSettingValue(settings, name).trim();
  return value !== '' && isNumber(Number(value)) ? Number(value) === 1 : fallback;
}

export const getCoBrandingStyle = (settings: AccountSettings): string =>
  getSettingValue(settings, CO_BRANDING_STYLE);

/** The percentages that separate the driver score buckets. */
export const getDriverScoreBounds = (settings: AccountSettings): string =>
  getSettingValue(settings, DRIVER_SCORE_BOUNDS) || '33;66';

export const getDutchLogbookEnabled = (settings: AccountSettings): boolean =>
  getBooleanSettingValue(settings, DUTCH_LOGBOOK_ENABLED, false);

export const getHideSpeed = (settings: AccountSettings): boolean =>
  getBooleanSettingValue(settings, HIDE_SPEED, true);

export const getTrackingDataHidden = (settings: AccountSettings): boolean =>
  getBooleanSettingValue(settings, TRACKING_DATA_HIDDEN, false);
