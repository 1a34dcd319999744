import type { GetText } from '@/core/listSearch';
import { isValidString } from '@/core/strings';
import { formatDateTime } from '@/intl/model/formatDates';
import { translate } from '@/intl/model/translate';
import { formatDriverKpiTrimoscoreText } from './driverScore';
import {
  getDailyDrivingTime,
  getDrivingTimes,
  isValidWarning,
  type RemainingTime,
} from './drivingTimes';
import type { EnhancedDriver } from './enhanceDrivers';
import { formatHoursAndMinutes, formatTimeToNextStop } from './formatDrivingTimes';
import { formatWorkStateName, isPaused } from './workState';

const MINUTE = 60_000;

function memoize<Key, Value>(compute: (key: Key) => Value) {
  const cache = new Map<Key, Value>();
  return (key: Key): Value => {
    let value = cache.get(key);
    if (value === undefined) {
      value = compute(key);
      cache.set(key, value);
    }
    return value;
  };
}

const getShownWorkState = ({ driver, workStateTime }: EnhancedDriver): string =>
  workStateTime && isValidString(driver.workState?.workState) ? driver.workState.workState : '';

const isOnBreak = ({ driver, rdt }: EnhancedDriver): boolean =>
  Boolean(rdt?.timeToNextBreakPeriod) && isPaused(driver.workState);

/**
 * Returns a row's score, times and durations. Thousands of drivers share few distinct minutes, so
 * each is formatted only once.
 */
function createGetFigures(rdtEnabled: boolean) {
  const now = Date.now();
  const formatScore = memoize(formatDriverKpiTrimoscoreText);
  const formatMinutes = memoize((minutes: number) => formatHoursAndMinutes(minutes * 60));
  const formatMinute = memoize((minute: number) => formatDateTime(minute * MINUTE));

  const getTime = (time: number | undefined) =>
    time ? formatMinute(Math.floor(time / MINUTE)) : '';
  const getDuration = (seconds: number | undefined) =>
    seconds === undefined ? '' : formatMinutes(Math.floor(seconds / 60));
  const getTag = (time: RemainingTime | undefined) =>
    isValidWarning(time) ? formatTimeToNextStop(time) : '';

  return (driver: EnhancedDriver): string => {
    const { rdt, trimoScore, workStateTime } = driver;
    const { workState } = driver.driver;
    const figures = [trimoScore ? formatScore(trimoScore) : ''];
    if (getShownWorkState(driver)) {
      const elapsed = formatMinutes(Math.round(Math.abs(now - workStateTime) / MINUTE));
      figures.push(getTime(workStateTime), `(${elapsed})`);
    }
    if (rdtEnabled) {
      const { nextBreak, nextRest, remainingToday } = getDrivingTimes(rdt, workState);
      figures.push(
        getDuration(getDailyDrivingTime(workState)),
        getDuration(remainingToday?.seconds),
        isOnBreak(driver) ? '' : getTime(nextBreak?.dueTime),
        getTag(nextBreak),
        getTime(nextRest?.dueTime),
        getTag(nextRest),
      );
    }
    return figures.join(' ');
  };
}

/** A row's text includes the time since the activity began, so it is valid for one minute. */
export function createGetDriverSearchText(rdtEnabled: boolean): GetText<EnhancedDriver> {
  const getFigures = createGetFigures(rdtEnabled);
  const formatActivity = memoize((state: string) =>
    state ? `${formatWorkStateName(state)} ${translate('cvl_since')}` : '',
  );
  const onBreak = translate('cvl_driver_rdt_on_break');
  return (driver) =>
    [
      driver.name,
      driver.objectLabel,
      formatActivity(getShownWorkState(driver)),
      isOnBreak(driver) ? onBreak : '',
      getFigures(driver),
    ].join(' ');
}
