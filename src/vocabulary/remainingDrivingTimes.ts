/*
 * Describes a driver's remaining driving and rest times, and the limits that were broken. The
 * small schemas nest into the larger ones, so one bad value deep inside, such as an unlisted
 * infringement level, fails the whole enclosing record. Infringements come in two shapes:
 * `rdtInfringementPropType` checks its type against a table, while the shape embedded in remaining
 * driving times carries a translation key that is only checked to be a string.
 */
import type { ValueOf } from '@/core/types';
import * as s from './schema';

/** From the least to the most serious. */
export const RdtInfringementLevels = {
  MINOR: 'minor',
  SERIOUS: 'serious',
  VERY_SERIOUS: 'verySerious',
  MOST_SERIOUS: 'mostSerious',
} as const;
/**
 * The values are camelCase, unlike those of the other tables here: 'verySerious' passes
 * validation, but the key 'VERY_SERIOUS' does not.
 */
export type RdtInfringementLevels = ValueOf<typeof RdtInfringementLevels>;

/** From the least to the most urgent. */
export const RdtTimesWarningLevels = {
  NO_WARNING: 'NO_WARNING',
  SOON_OVERDUE: 'SOON_OVERDUE',
  OVERDUE: 'OVERDUE',
} as const;
export type RdtTimesWarningLevels = ValueOf<typeof RdtTimesWarningLevels>;

export const RdtInfringementTypes = {
  DAILY_DRIVING_TIME_EXCEEDED: 'DAILY_DRIVING_TIME_EXCEEDED',
  WEEKLY_DRIVING_TIME_EXCEEDED: 'WEEKLY_DRIVING_TIME_EXCEEDED',
  FORTNIGHTLY_DRIVING_TIME_EXCEEDED: 'FORTNIGHTLY_DRIVING_TIME_EXCEEDED',
  DRIVING_PERIOD_EXCEEDED: 'DRIVING_PERIOD_EXCEEDED',
  DAILY_REST_TOO_SHORT: 'DAILY_REST_TOO_SHORT',
  REDUCED_DAILY_REST_TOO_SHORT: 'REDUCED_DAILY_REST_TOO_SHORT',
  MULTI_MANNING_DAILY_REST_TOO_SHORT: 'MULTI_MANNING_DAILY_REST_TOO_SHORT',
  WEEKLY_REST_TOO_SHORT: 'WEEKLY_REST_TOO_SHORT',
  REDUCED_WEEKLY_REST_TOO_SHORT: 'REDUCED_WEEKLY_REST_TOO_SHORT',
  DRIVEN_BEYOND_DAILY_ON_DUTY_PERIOD: 'DRIVEN_BEYOND_DAILY_ON_DUTY_PERIOD',
  DRIVEN_BEYOND_WEEKLY_ON_DUTY_LIMIT: 'DRIVEN_BEYOND_WEEKLY_ON_DUTY_LIMIT',
  BREAK_TIME_TOO_SHORT: 'BREAK_TIME_TOO_SHORT',
  WEEKLY_REST_STARTED_TOO_LATE: 'WEEKLY_REST_STARTED_TOO_LATE',
} as const;
export type RdtInfringementTypes = ValueOf<typeof RdtInfringementTypes>;

/**
 * The level object can be present while its `level` is null or absent, so a non-null object does
 * not guarantee a known severity.
 */
export const rdtInfringementLevelPropType = s.record({
  level: s.oneOf(RdtInfringementLevels),
  stringCode: s.text,
});
export type RdtInfringementLevel = s.RecordOf<typeof rdtInfringementLevelPropType>;

/**
 * `duration` and `exceedLimit` are ISO 8601 strings such as 'PT45M', so they must be parsed before
 * they are compared or added.
 */
export const rdtInfringementPropType = s.record({
  duration: s.duration,
  endTime: s.time,
  exceedLimit: s.duration,
  infringementStart: s.time,
  level: rdtInfringementLevelPropType,
  referenceTime: s.time,
  startTime: s.time,
  stringCode: s.text,
  type: s.oneOf(RdtInfringementTypes),
});
export type RdtInfringement = s.RecordOf<typeof rdtInfringementPropType>;

/**
 * The list itself may be null or absent, but a null entry inside it is rejected.
 */
export const rdtDriverInfringementPropType = s.record({
  driverId: s.id,
  infringements: s.listOf(rdtInfringementPropType),
});
export type RdtDriverInfringement = s.RecordOf<typeof rdtDriverInfringementPropType>;

/**
 * As embedded in remaining driving times. `type` holds a translation key; `target` is in seconds.
 */
export const currentInfringementPropType = s.record({
  deviation: s.anyOf(s.duration, s.record({ duration: s.duration })),
  endTime: s.time,
  infringementStart: s.time,
  level: rdtInfringementLevelPropType,
  target: s.number,
  type: s.record({ stringCode: s.text }),
});
/**
 * `deviation` has two accepted forms, 'PT10M' and { duration: 'PT10M' }, so code must narrow the
 * type before reading it.
 */
export type CurrentInfringement = s.RecordOf<typeof currentInfringementPropType>;

/** The time remaining at `referenceTime`; negative once exceeded. */
export const durationRestPropType = s.record({ duration: s.duration, referenceTime: s.time });
/**
 * Five minutes over the limit can be written as '-PT5M' or 'PT-5M'; the duration check accepts
 * both signs.
 */
export type DurationRest = s.RecordOf<typeof durationRestPropType>;

/** Compensatory rest that a driver owes after a reduced weekly rest. */
export const reducedWeeklyRestPeriodCompensationRestPropType = s.record({
  dueDate: s.time,
  duration: s.duration,
});
export type ReducedWeeklyRestPeriodCompensationRest = s.RecordOf<
  typeof reducedWeeklyRestPeriodCompensationRestPropType
>;

/**
 * `infringements` is a mere flag here, and the details are in `currentInfringements`.
 * `maximumWeeklyDrivingTime` is plain text, so unlike the remaining times it is not checked to be
 * a duration.
 */
export const remainingDrivingTimePropType = s.record({
  currentExtendedDailyDrivingTimes: s.number,
  currentInfringements: s.listOf(currentInfringementPropType),
  currentReducedDailyRestPeriods: s.number,
  driverId: s.id,
  infringements: s.boolean,
  maximumExtendedDailyDrivingTimes: s.number,
  maximumReducedDailyRestPeriods: s.number,
  maximumWeeklyDrivingTime: s.text,
  remainingDailyDrivingTime: durationRestPropType,
  remainingReducedWeeklyRestPeriodCompensations: s.listOf(
    reducedWeeklyRestPeriodCompensationRestPropType,
  ),
  remainingWeeklyDrivingTime: durationRestPropType,
  remainingWeeklyDrivingTimeNextWeek: durationRestPropType,
  timeToNextBreakPeriod: durationRestPropType,
  timeToNextRestPeriod: durationRestPropType,
});
export type RemainingDrivingTime = s.RecordOf<typeof remainingDrivingTimePropType>;
