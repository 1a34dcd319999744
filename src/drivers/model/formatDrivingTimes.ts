import { parseDuration } from '@/core/parseDuration';
import { formatDateTime } from '@/intl/model/formatDates';
import { formatDuration } from '@/intl/model/formatDurations';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import { translate } from '@/intl/model/translate';
import type { RemainingDrivingTime } from '@/vocabulary/remainingDrivingTimes';
import { getDailyDrivingTime, type RemainingTime, roundRemainingTime } from './drivingTimes';
import type { MaybeWorkState } from './workState';

const LIMIT_FORMAT_DURATION_IN_DAYS = -86_400;

export const formatHoursAndMinutes = (seconds: number | undefined): string =>
  formatDuration(seconds, ['h', 'm'], HTML_ENTITIES.MDASH);

/** Switches to days once a day or more overdue. */
const formatDurationForTag = (seconds: number | undefined): string =>
  seconds !== undefined && seconds <= LIMIT_FORMAT_DURATION_IN_DAYS
    ? formatDuration(seconds, ['d'])
    : formatHoursAndMinutes(seconds);

const getShownSeconds = (time: RemainingTime | undefined): number | undefined =>
  time?.seconds === undefined ? undefined : roundRemainingTime(time.seconds);

export const formatRemainingDrivingTime = (time: RemainingTime | undefined): string =>
  formatHoursAndMinutes(getShownSeconds(time));

export const formatTimeToNextStop = (time: RemainingTime): string =>
  formatDurationForTag(getShownSeconds(time));

export const formatDueTime = (time: RemainingTime | undefined, isOnBreak: boolean): string =>
  time && isOnBreak ? translate('cvl_driver_rdt_on_break') : formatDateTime(time?.dueTime);

export const formatDailyDrivingTime = (workState: MaybeWorkState): string =>
  formatHoursAndMinutes(getDailyDrivingTime(workState));

/** "2 h 15 min until 27/12 18:00", for each reduced weekly rest. */
export function formatRdtCompensations(rdt: RemainingDrivingTime): string[] {
  const compensations = rdt.remainingReducedWeeklyRestPeriodCompensations;
  return (Array.isArray(compensations) ? compensations : [])
    .filter(Boolean)
    .map(
      ({ dueDate, duration }) =>
        `${formatDurationForTag(parseDuration(duration))} ${translate('cvl_until_time')} ${formatDateTime(dueDate)}`,
    );
}
