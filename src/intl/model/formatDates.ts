import { units } from './currentUnits';
import { type DateValue, getTimeInMs, isCurrentYear, isToday } from './dates';
import { getCurrentLocale } from './dictionary';
import { CLOCKS, DATE_FORMATS, DEFAULT_TIME_FORMAT, SHORT_DATE_FORMATS } from './formats';
import { HTML_ENTITIES } from './htmlEntities';

const twoDigits = (number: number): string => (number < 10 ? `0${number}` : `${number}`);

function formatTimeOfDay(date: Date): string {
  const hours = date.getHours();
  const minutes = twoDigits(date.getMinutes());
  switch (CLOCKS[getCurrentLocale()]) {
    case 'HH:mm':
      return `${twoDigits(hours)}:${minutes}`;
    case 'H:mm':
      return `${hours}:${minutes}`;
    case 'h:mm A':
      return `${hours % 12 || 12}:${minutes} ${hours < 12 ? 'AM' : 'PM'}`;
  }
}

const TOKENS = /DD|MM|YYYY|LT/g;

// Hand-rolled because lists format thousands of dates, and a date library is much slower.
const applyPattern = (date: Date, pattern: string): string =>
  pattern.replace(TOKENS, (token) => {
    switch (token) {
      case 'DD':
        return twoDigits(date.getDate());
      case 'MM':
        return twoDigits(date.getMonth() + 1);
      case 'YYYY':
        return `${date.getFullYear()}`;
      default:
        return formatTimeOfDay(date);
    }
  });

/** Formats with a pattern of DD, MM, YYYY and LT. Returns `fallback` for an invalid date. */
export function formatDate<Fallback = string>(
  value: DateValue,
  pattern: string = units.date,
  fallback: Fallback | string = HTML_ENTITIES.MDASH,
): Fallback | string {
  const time = getTimeInMs(value);
  return Number.isNaN(time) ? fallback : applyPattern(new Date(time), pattern);
}

export const formatTime = <Fallback = string>(
  value: DateValue,
  pattern: string = DEFAULT_TIME_FORMAT,
  fallback: Fallback | string = HTML_ENTITIES.MDASH,
): Fallback | string => formatDate(value, pattern, fallback);

const getDatePattern = (value: DateValue): string =>
  (isCurrentYear(value) ? SHORT_DATE_FORMATS : DATE_FORMATS)[getCurrentLocale()];

/** Omits the year for dates in the current year. */
export const formatDateOnly = <Fallback = string>(
  value: DateValue,
  fallback: Fallback | string = HTML_ENTITIES.MDASH,
): Fallback | string => formatDate(value, getDatePattern(value), fallback);

/** Shows only the time for today, and date and time otherwise. */
export function formatDateTime<Fallback = string>(
  value: DateValue,
  alwaysWithDate = false,
  fallback: Fallback | string = HTML_ENTITIES.MDASH,
): Fallback | string {
  const time = getTimeInMs(value);
  return !alwaysWithDate && isToday(time)
    ? formatTime(time, DEFAULT_TIME_FORMAT, fallback)
    : formatDate(time, `${getDatePattern(time)} ${DEFAULT_TIME_FORMAT}`, fallback);
}
