import type { Records } from '@/core/resource/resourceState';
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

/** The wheels of an axle from its ends inwards, left and right; ST is the spare one. */
export const WHEELS = TpmsTireLocations;

export const TPMS_WHEEL_POSITION_STRINGCODE: Readonly<Record<string, string>> = {
  ...Object.fromEntries(
    Object.values(WHEELS).map((wheel) => [wheel, `rv_tpms_wheel_position_${wheel.toLowerCase()}`]),
  ),
  /** Of an issue that names no wheel. */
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
/** The tyre itself may be in order. */
const DIFFERENCE_ISSUES: readonly string[] = [
  OBJECT_ISSUE_TYPES.AXLE_PRESSURE_DIFFERENCE,
  OBJECT_ISSUE_TYPES.AXLE_TEMPERATURE_DIFFERENCE,
  OBJECT_ISSUE_TYPES.DUAL_WHEEL_PRESSURE_DIFFERENCE,
];

/** As the service names it, which also knows "NORMAL". */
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
/** Only the comparison with its neighbours is amiss. */
export const hasOnlyAxleOrDualIssues = (issues: readonly TpmsTireIssue[]): boolean =>
  issues.length > 0 && issues.every(hasType(DIFFERENCE_ISSUES));

/** The tyres of one axle by their wheel. */
export const getTiresByWheel = (tires: readonly TpmsTire[]): Records<TpmsTire> =>
  Object.fromEntries(tires.map((tire) => [tire.location?.wheel ?? '', tire]));

/** When the newest reading was taken, in milliseconds since 1970; 0 without any. */
export const getLatestStateTime = (tires: readonly TpmsTire[]): number =>
  Math.max(0, ...tires.map(({ state }) => getTimeInMs(state?.time) || 0));
