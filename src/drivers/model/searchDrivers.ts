import { type Criterion, createSearchCriteria } from '@/core/listFilter';
import { createRegExp, SEARCH_STRING_SPLIT_WHITESPACE } from '@/core/search';
import { isValidString } from '@/core/strings';
import { formatDateTime, formatTime } from '@/intl/model/formatDates';
import { formatDuration } from '@/intl/model/formatDurations';
import { translate } from '@/intl/model/translate';
import { formatDriverKpiTrimoscoreText } from './driverScore';
import { isValidWarning, type RemainingTime } from './drivingTimes';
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

const isOnBreak = ({ driver, nextBreak }: EnhancedDriver): boolean =>
  nextBreak !== undefined && isPaused(driver.workState);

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
    const { nextBreak, nextRest, trimoScore, workStateTime } = driver;
    const figures = [trimoScore ? formatScore(trimoScore) : ''];
    if (getShownWorkState(driver)) {
      const elapsed = formatMinutes(Math.round(Math.abs(now - workStateTime) / MINUTE));
      figures.push(getTime(workStateTime), `(${elapsed})`);
    }
    if (rdtEnabled) {
      figures.push(
        getDuration(driver.dailyDrivingTime),
        getDuration(driver.remainingToday?.seconds),
        isOnBreak(driver) ? '' : getTime(nextBreak?.dueTime),
        getTag(nextBreak),
        getTime(nextRest?.dueTime),
        getTag(nextRest),
      );
    }
    return figures.join(' ');
  };
}

/** Figures are expensive to format, and a word without digits or punctuation can only be a unit. */
function canMatchFigures(word: RegExp, text: string): boolean {
  const [morning, evening] = [6, 18].map((hour) => formatTime(new Date().setHours(hour)));
  return /[\d(),./:-]/.test(text) || word.test(`${formatDuration(90_060)} ${morning} ${evening}`);
}

/** Creates the driver search. It caches strings, so create a new one when the minute changes. */
export function createDriverSearch(rdtEnabled: boolean) {
  const createCriterion = createSearchCriteria<EnhancedDriver>();
  const getFigures = memoize(createGetFigures(rdtEnabled));

  function createWordTest(text: string) {
    const word = createRegExp(text);
    const isInActivity = memoize(
      (state: string) =>
        state !== '' && word.test(`${formatWorkStateName(state)} ${translate('cvl_since')}`),
    );
    const isInOnBreak = word.test(translate('cvl_driver_rdt_on_break'));
    const hasFigures = canMatchFigures(word, text);
    return (driver: EnhancedDriver): boolean =>
      word.test(driver.name) ||
      word.test(driver.objectLabel) ||
      isInActivity(getShownWorkState(driver)) ||
      (isInOnBreak && isOnBreak(driver)) ||
      (hasFigures && word.test(getFigures(driver)));
  }

  return (searchTerm: string): Criterion<EnhancedDriver> | undefined => {
    const words = searchTerm.split(SEARCH_STRING_SPLIT_WHITESPACE).filter(Boolean);
    if (words.length === 0) return undefined;
    const test = words
      .map(createWordTest)
      .reduce((first, second) => (driver) => first(driver) && second(driver));
    return createCriterion(words, test);
  };
}
