import { isInteger } from '@/core/numbers';
import { parseDuration } from '@/core/parseDuration';
import { compareBy } from '@/core/ranking';
import { getTimeInMs } from '@/intl/model/dates';
import {
  type DurationRest,
  RdtTimesWarningLevels,
  type RemainingDrivingTime,
} from '@/vocabulary/remainingDrivingTimes';
import { isPaused, type MaybeWorkState } from './workState';

const { NO_WARNING, OVERDUE, SOON_OVERDUE } = RdtTimesWarningLevels;

const LIMIT_DURATION_SOON_OVERDUE = 1800;
/** Far above what any regulation allows. A larger number is bad data. */
const MAX_ALLOWANCES = 100;

export interface RemainingTime {
  /** When the time runs out, in epoch milliseconds; `NaN` if unknown. */
  readonly dueTime: number;
  /** Negative once exceeded; `undefined` if missing or malformed. */
  readonly seconds: number | undefined;
  readonly warningLevel: RdtTimesWarningLevels;
}

/** The limits that apply to the current day. */
interface DrivingTimes {
  readonly nextBreak: RemainingTime | undefined;
  readonly nextRest: RemainingTime | undefined;
  readonly remainingToday: RemainingTime | undefined;
}

// Drivers plan their rest periods by these figures, so both round to the safe side.
export const roundRemainingTime = (seconds: number): number => Math.floor(seconds / 60) * 60;
const roundDrivingTime = (seconds: number): number => Math.ceil(seconds / 60) * 60;

function getDurationWarnings(seconds: number | undefined): RdtTimesWarningLevels {
  if (seconds === undefined) return NO_WARNING;
  if (seconds < 0) return OVERDUE;
  return roundRemainingTime(seconds) <= LIMIT_DURATION_SOON_OVERDUE ? SOON_OVERDUE : NO_WARNING;
}

export function getRemainingTime(
  record: DurationRest | null | undefined,
): RemainingTime | undefined {
  if (!record) return undefined;
  const seconds = parseDuration(record.duration);
  return {
    dueTime: getTimeInMs(record.referenceTime) + Math.round((seconds ?? Number.NaN) * 1000),
    seconds,
    warningLevel: getDurationWarnings(seconds),
  };
}

/** A driver who has already stopped needs no reminder to stop. */
function getNextStop(record: DurationRest | null | undefined, workState: MaybeWorkState) {
  const time = getRemainingTime(record);
  return time?.warningLevel === SOON_OVERDUE && isPaused(workState)
    ? { ...time, warningLevel: NO_WARNING }
    : time;
}

export const getDrivingTimes = (
  rdt: RemainingDrivingTime | undefined,
  workState: MaybeWorkState,
): DrivingTimes => ({
  nextBreak: getNextStop(rdt?.timeToNextBreakPeriod, workState),
  nextRest: getNextStop(rdt?.timeToNextRestPeriod, workState),
  remainingToday: getRemainingTime(rdt?.remainingDailyDrivingTime),
});

export const isValidWarning = (time: RemainingTime | undefined): time is RemainingTime =>
  time !== undefined && time.warningLevel !== NO_WARNING;

const compareByUrgency = compareBy<RemainingTime>(({ seconds }) => seconds);

/** The most urgent warning. Overdue times are negative, so it is the one with the least time left. */
export function getRdtViolation(rdt: RemainingDrivingTime | undefined, workState: MaybeWorkState) {
  const { nextBreak, nextRest, remainingToday } = getDrivingTimes(rdt, workState);
  return [nextBreak, nextRest, remainingToday].filter(isValidWarning).sort(compareByUrgency).at(0);
}

/** The seconds driven today. */
export function getDailyDrivingTime(workState: MaybeWorkState): number | undefined {
  if (!workState?.isDailyDrivingTimeValid) return undefined;
  const seconds = parseDuration(workState.dailyDrivingTime);
  return seconds === undefined ? undefined : roundDrivingTime(seconds);
}

/** One flag for each exception that the regulations allow per week: whether it has been used. */
export const getUsedAllowances = (
  used: number | null | undefined,
  maximum: number | null | undefined,
): boolean[] =>
  isInteger(maximum) && maximum <= MAX_ALLOWANCES
    ? Array.from({ length: maximum }, (_, index) => index < (used ?? 0))
    : [];
