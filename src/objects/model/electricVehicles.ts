import type { ValueOf } from '@/core/types';

/** The charge, in percent, at which a battery that is not charging triggers a warning. */
export const BATTERY_LEVEL_MIN_THRESHOLD_ALERT = 20;

export const BATTERY_LEVEL_BAR_STATES = {
  ALERT: 'alert',
  CHARGING: 'charging',
  NONE: 'none',
  SUCCESS: 'success',
} as const;
export type BatteryLevelBarState = ValueOf<typeof BATTERY_LEVEL_BAR_STATES>;

/** PHEV is a plug-in hybrid. */
export const FUEL_TYPES = { ELECTRIC: 'ELECTRIC', PHEV: 'PHEV', UNKNOWN: 'UNKNOWN' } as const;
