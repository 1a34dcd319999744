/*
 * Validates and orders tyre issues, which may arrive incomplete. Severities are reduced to a known
 * set and ranked by their place in one list, which object sorting shares. Lists that are missing
 * or malformed become empty, so callers can loop without checks. Two comparators order issues, one
 * by place on the vehicle and one by severity.
 */
import { compareNumbers, compareStrings } from '@/core/comparators';
import { isValidArray } from '@/core/lists';
import { isRecord } from '@/core/records';
import { combineStrings } from '@/core/strings';
import type { ValueOf } from '@/core/types';
import { TpmsIssueTypes, type TpmsTireIssue, type VehicleTpmsIssues } from '@/vocabulary/tires';

/** Severities are assigned by the server; the app has no thresholds of its own. */
export const SEVERITIES = {
  WARNING: 'WARNING',
  CRITICAL: 'CRITICAL',
  CATASTROPHIC: 'CATASTROPHIC',
} as const;
/**
 * Kept out of `SEVERITIES` because it is no severity of an issue, but it leads the sort order with
 * rank 0. Since `toSeverity` maps unknown values to it, severities that pass through there never
 * get the rank -1.
 */
export const TPMS_NO_ISSUES = 'NONE';
export type TireSeverity = ValueOf<typeof SEVERITIES> | typeof TPMS_NO_ISSUES;

/** Lowest first. */
export const TPMS_ISSUE_SORT_ORDER: readonly TireSeverity[] = [
  TPMS_NO_ISSUES,
  SEVERITIES.WARNING,
  SEVERITIES.CRITICAL,
  SEVERITIES.CATASTROPHIC,
];

export const OBJECT_ISSUE_TYPES = {
  ...TpmsIssueTypes,
  LOW_BATTERY_LEVEL: 'LOW_BATTERY_LEVEL',
} as const;

/**
 * Both faulty signal types share one text. The keys are plain strings, so the compiler does not
 * report a type that has no entry.
 */
export const TPMS_ISSUE_TYPE_STRINGCODES: Readonly<Record<string, string>> = {
  AXLE_PRESSURE_DIFFERENCE: 'rv_tpms_issue_axle_pressure_difference',
  AXLE_TEMPERATURE_DIFFERENCE: 'rv_tpms_issue_axle_temperature_difference',
  DEMOUNTED_SENSOR: 'rv_tpms_issue_demounted_sensor',
  DUAL_WHEEL_PRESSURE_DIFFERENCE: 'rv_tpms_issue_wheel_pressure_difference',
  FAULTY_SIGNAL_PRESSURE: 'rv_tpms_issue_faulty_signal',
  FAULTY_SIGNAL_TEMPERATURE: 'rv_tpms_issue_faulty_signal',
  HIGH_PRESSURE: 'rv_tpms_issue_high_pressure',
  HIGH_TEMPERATURE: 'rv_tpms_issue_high_temperature',
  LOSING_PRESSURE: 'rv_tpms_issue_losing_pressure',
  LOW_PRESSURE: 'rv_tpms_issue_low_pressure',
  MISSING_SENSOR: 'rv_tpms_issue_missing_sensor',
};

/** "NORMAL" and unknown values mean that there is no issue. */
const toSeverity = (value: unknown): TireSeverity =>
  TPMS_ISSUE_SORT_ORDER.find((severity) => severity === value) ?? TPMS_NO_ISSUES;

/**
 * `compareIssuesBySeverity` ranks these with the arguments swapped: for a critical `a` (2) and a
 * warning `b` (1) it compares 1 with 2, which puts `a` first.
 */
const getSeverity = (issue: TpmsTireIssue | undefined): TireSeverity => toSeverity(issue?.severity);
export const getTopSeverity = (issues: VehicleTpmsIssues | undefined): TireSeverity =>
  toSeverity(issues?.topSeverity);

/**
 * One shared list, so repeated calls without issues return the same reference.
 */
const NO_ISSUES: readonly TpmsTireIssue[] = [];

/** Accepts a single tyre or an object's issue summary. */
export const getIssues = (
  record: Pick<VehicleTpmsIssues, 'issues'> | undefined,
): readonly TpmsTireIssue[] =>
  isValidArray<TpmsTireIssue>(record?.issues) ? record.issues.filter(isRecord) : NO_ISSUES;

/**
 * Positions that are not a valid list become an empty one, so `join` in `compareIssues` cannot
 * fail on them.
 */
export const getIssuePositions = ({ positions }: TpmsTireIssue): readonly string[] =>
  isValidArray<string>(positions) ? positions : [];

/** By tyre position. */
export function compareIssues(a: TpmsTireIssue, b: TpmsTireIssue): number {
  // Builds one text per issue, such as "1-L,R-LOW_PRESSURE" for axle 1 with positions L and R. The
  // axle comes first to keep its issues together; the type last separates issues at the same
  // place.
  const [placeA, placeB] = [a, b].map((issue) =>
    combineStrings([issue.axle, getIssuePositions(issue).join(), issue.type], '-'),
  );
  return compareStrings(placeA, placeB);
}

/** Most severe first. */
export const compareIssuesBySeverity = (a: TpmsTireIssue, b: TpmsTireIssue): number =>
  compareNumbers(
    TPMS_ISSUE_SORT_ORDER.indexOf(getSeverity(b)),
    TPMS_ISSUE_SORT_ORDER.indexOf(getSeverity(a)),
  );
