import type { Records } from '@/core/records';
import { getTimeInMs } from '@/intl/model/dates';
import { type TpmsTire, type TpmsTireIssue, TpmsTireLocations } from '@/vocabulary/tires';
import {
  compareIssuesBySeverity,
  getIssues,
  OBJECT_ISSUE_TYPES,
  SEVERITIES,
  type TireSeverity,
  TPMS_NO_ISSUES,
} from './tireIssues';

/** Wheel positions on an axle, left and right, numbered from the outside in. ST is the spare. */
const WHEELS = TpmsTireLocations;

export const TPMS_WHEEL_POSITION_STRINGCODE: Readonly<Record<string, string>> = {
  ...Object.fromEntries(
    Object.values(WHEELS).map((wheel) => [wheel, `rv_tpms_wheel_position_${wheel.toLowerCase()}`]),
  ),
  /** For an issue without a wheel position. */
  MISSING: 'rv_tpms_wheel_position_missing',
};

export const BATTERY_STATUS_STRINGCODE: Readonly<Record<string, string>> = {
  NORMAL: 'cvl_tpms_battery_level_good',
  BATTERY_LEVEL_WARNING: 'cvl_tpms_battery_level_low',
  BATTERY_LEVEL_CRITICAL: 'cvl_tpms_battery_level_critical',
};

const PRESSURE_ISSUES: readonly string[] = [
  OBJECT_ISSUE_TYPES.AXLE_PRESSURE_DIFFERENCE,
  OBJECT_ISSUE_TYPES.DUAL_WHEEL_PRESSURE_DIFFERENCE,
  OBJECT_ISSUE_TYPES.HIGH_PRESSURE,
  OBJECT_ISSUE_TYPES.LOSING_PRESSURE,
  OBJECT_ISSUE_TYPES.LOW_PRESSURE,
];
const TEMPERATURE_ISSUES: readonly string[] = [
  OBJECT_ISSUE_TYPES.AXLE_TEMPERATURE_DIFFERENCE,
  OBJECT_ISSUE_TYPES.HIGH_TEMPERATURE,
];
/** Issues that compare tyres with each other; the tyre itself may be fine. */
const DIFFERENCE_ISSUES: readonly string[] = [
  OBJECT_ISSUE_TYPES.AXLE_PRESSURE_DIFFERENCE,
  OBJECT_ISSUE_TYPES.AXLE_TEMPERATURE_DIFFERENCE,
  OBJECT_ISSUE_TYPES.DUAL_WHEEL_PRESSURE_DIFFERENCE,
];

/** Returns the raw API value, which may be "NORMAL". */
const getWorstSeverity = (issues: readonly TpmsTireIssue[]): string =>
  [...issues].sort(compareIssuesBySeverity)[0]?.severity ?? TPMS_NO_ISSUES;

const hasType =
  (types: readonly string[]) =>
  ({ type }: TpmsTireIssue): boolean =>
    types.includes(type ?? '');

export const getTireAxle = (tire: TpmsTire | undefined): number => tire?.location?.axle ?? 1;

export const getTopSeverity = (tire: TpmsTire | undefined): string =>
  getWorstSeverity(getIssues(tire));
export const getPressureSeverity = (tire: TpmsTire | undefined): string =>
  getWorstSeverity(getIssues(tire).filter(hasType(PRESSURE_ISSUES)));
export const getTemperatureSeverity = (tire: TpmsTire | undefined): string =>
  getWorstSeverity(getIssues(tire).filter(hasType(TEMPERATURE_ISSUES)));

export function getStateBatteryStatusSeverity(tire: TpmsTire | undefined): TireSeverity {
  switch (tire?.state?.batteryStatus) {
    case 'BATTERY_LEVEL_WARNING':
      return SEVERITIES.WARNING;
    case 'BATTERY_LEVEL_CRITICAL':
      return SEVERITIES.CRITICAL;
    default:
      return TPMS_NO_ISSUES;
  }
}

export const hasNoSensorIssue = (tire: TpmsTire | undefined): boolean =>
  getIssues(tire).some(hasType([OBJECT_ISSUE_TYPES.MISSING_SENSOR]));
export const hasTemperatureIssues = (tire: TpmsTire | undefined): boolean =>
  getIssues(tire).some(hasType([OBJECT_ISSUE_TYPES.HIGH_TEMPERATURE]));
export const hasOnlyAxleOrDualIssues = (issues: readonly TpmsTireIssue[]): boolean =>
  issues.length > 0 && issues.every(hasType(DIFFERENCE_ISSUES));

/** Indexes one axle's tyres by wheel position. */
export const getTiresByWheel = (tires: readonly TpmsTire[]): Records<TpmsTire> =>
  Object.fromEntries(tires.map((tire) => [tire.location?.wheel ?? '', tire]));

/** The time of the latest reading in epoch milliseconds, or 0 if there is none. */
export const getLatestStateTime = (tires: readonly TpmsTire[]): number =>
  Math.max(0, ...tires.map(({ state }) => getTimeInMs(state?.time) || 0));
