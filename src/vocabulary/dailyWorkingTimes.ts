import type { ValueOf } from '@/core/types';
import * as s from './schema';

/** Whether a time grows, shrinks or stands still while the driver goes on with what he does. */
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

export const rdtDailyWorkingPropType = s.record({
  maximumWorkingTime: s.duration,
  rawRemainingWorkingTime: rdtDurationPropType,
  remainingWorkingTime: rdtDurationPropType,
  totalWorkingTime: rdtDurationPropType,
});
export type RdtDailyWorking = s.RecordOf<typeof rdtDailyWorkingPropType>;
