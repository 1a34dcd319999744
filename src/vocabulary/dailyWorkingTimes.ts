/*
 * Describes a driver's activity and working times for a day. Each running figure pairs a duration
 * with a change mode, which tells a display whether to move the value on between updates.
 */
import type { ValueOf } from '@/core/types';
import * as s from './schema';

/** Whether a duration counts up, down or not at all during the driver's current activity. */
export const RdtChangeMode = { UP: 'UP', DOWN: 'DOWN', CONSTANT: 'CONSTANT' } as const;
export type RdtChangeMode = ValueOf<typeof RdtChangeMode>;

export const rdtDurationPropType = s.record({
  changeMode: s.oneOf(RdtChangeMode),
  duration: s.duration,
});
export type RdtDuration = s.RecordOf<typeof rdtDurationPropType>;

export const rdtDailyActivitiesPropType = s.record({
  driving: rdtDurationPropType,
  otherWork: rdtDurationPropType,
  standby: rdtDurationPropType,
});
export type RdtDailyActivities = s.RecordOf<typeof rdtDailyActivitiesPropType>;

/**
 * `maximumWorkingTime` is a bare duration without a change mode, unlike the other three, so it
 * cannot be read through `.duration`.
 */
export const rdtDailyWorkingPropType = s.record({
  maximumWorkingTime: s.duration,
  rawRemainingWorkingTime: rdtDurationPropType,
  remainingWorkingTime: rdtDurationPropType,
  totalWorkingTime: rdtDurationPropType,
});
export type RdtDailyWorking = s.RecordOf<typeof rdtDailyWorkingPropType>;
