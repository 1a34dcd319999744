import type { ValueOf } from '@/core/types';

/** At this charge, in percent, a battery that is not being charged is worth a warning. */
export const BATTERY_LEVEL_MIN_THRESHOLD_ALERT = 20;

export const BATTERY_LEVEL_BAR_STATES = {
  ALERT: 'alert',
  CHARGING: 'charging',
  NONE: 'none',
  SUCCESS: 'success',
} as const;
export type BatteryLevelBarState = ValueOf<typeof BATTERY_LEVEL_BAR_STATES>;

/** How the traction battery can be charged: alone, or beside a combustion engine. */
export const FUEL_TYPES = { ELECTRIC: 'ELECTRIC', PHEV: 'PHEV', UNKNOWN: 'UNKNOWN' } as const;
