import type { Criterion } from '@/core/listFilter';
import { createRegExp, SEARCH_STRING_SPLIT_WHITESPACE } from '@/core/search';
import { isValidString } from '@/core/strings';
import { formatDateTime } from '@/intl/model/formatDates';
import { translate } from '@/intl/model/translate';
import { formatDriverKpiTrimoscoreText } from './driverScore';
import { isValidWarning, type RemainingTime } from './drivingTimes';
import type { EnhancedDriver } from './enhanceDrivers';
import { formatHoursAndMinutes, formatTimeToNextStop } from './formatDrivingTimes';
import { formatWorkStateName, isPaused } from './workState';

const MINUTE = 60_000;

function memoize<Key>(format: (key: Key) => string) {
  const cache = new Map<Key, string>();
  return (key: Key): string => {
    let text = cache.get(key);
    if (text === undefined) {
      text = format(key);
      cache.set(key, text);
    }
    return text;
  };
}

/**
 * Returns the text of a row's activity, score and driving times. Thousands of drivers share few
 * distinct minutes, so each is formatted only once.
 */
function createGetFigures(rdtEnabled: boolean) {
  const now = Date.now();
  const since = translate('cvl_since');
  const onBreak = translate('cvl_driver_rdt_on_break');
  const formatState = memoize(formatWorkStateName);
  const formatScore = memoize(formatDriverKpiTrimoscoreText);
  const formatMinutes = memoize((minutes: number) => formatHoursAndMinutes(minutes * 60));
  const formatMinute = memoize((minute: number) => formatDateTime(minute * MINUTE, false, ''));

  const getTime = (time: number) => formatMinute(Math.floor(time / MINUTE));
  const getDuration = (seconds: number | undefined) =>
    seconds === undefined ? '' : formatMinutes(Math.floor(seconds / 60));
  const getStop = (time: RemainingTime | undefined) =>
    time
      ? `${getTime(time.dueTime)} ${isValidWarning(time) ? formatTimeToNextStop(time) : ''}`
      : '';

  return (enhanced: EnhancedDriver): string => {
    const { nextBreak, trimoScore, workStateTime } = enhanced;
    const { workState } = enhanced.driver;
    let text = trimoScore ? formatScore(trimoScore) : '';
    if (isValidString(workState?.workState) && workStateTime) {
      const elapsed = formatMinutes(Math.round(Math.abs(now - workStateTime) / MINUTE));
      text += ` ${formatState(workState.workState)} ${since} ${getTime(workStateTime)} (${elapsed})`;
    }
    if (!rdtEnabled) return text;
    text += ` ${getDuration(enhanced.dailyDrivingTime)} ${getDuration(enhanced.remainingToday?.seconds)}`;
    text +=
      nextBreak && isPaused(workState)
        ? ` ${onBreak} ${getStop({ ...nextBreak, dueTime: Number.NaN })}`
        : ` ${getStop(nextBreak)}`;
    return `${text} ${getStop(enhanced.nextRest)}`;
  };
}

/** Creates the driver search. It caches strings, so create a new one when the minute changes. */
export function createDriverSearch(rdtEnabled: boolean) {
  const getFigures = memoize(createGetFigures(rdtEnabled));

  return (searchTerm: string): Criterion<EnhancedDriver> | undefined => {
    const words = searchTerm.split(SEARCH_STRING_SPLIT_WHITESPACE).filter(Boolean);
    if (words.length === 0) return undefined;
    const patterns = words.map((word) => createRegExp(word));
    return {
      test: (driver) =>
        patterns.every(
          (word) =>
            word.test(driver.name) ||
            word.test(driver.objectLabel) ||
            word.test(getFigures(driver)),
        ),
    };
  };
}
