/*
 * Formats raw message values, which mostly arrive as text, for placeholders that name a
 * stringifier. Each stringifier picks its value out of the placeholder values by name, parses it
 * and hands it to a formatter for dates, numbers or quantities. The parsers give NaN for missing
 * or unreadable numbers and leave it to the formatters to deal with that.
 */
import { isNumber, isValidNumber } from '@/core/numbers';
import { getTimeInMs } from './dates';
import { lookUp } from './dictionary';
import { formatDate, formatDateOnly, formatTime } from './formatDates';
import { formatDuration } from './formatDurations';
import { formatNumber, formatPercent } from './formatNumbers';
import { formatDistance, formatMilliliters, formatRpm, formatSpeed } from './formatQuantities';

/** Placeholder values by name. */
export type PlaceholderValues = Readonly<Record<string, unknown>>;

/** Formats a raw message value: "speed" in "{$limit,speed}". */
export type Stringifier = (
  name: string,
  option: string | undefined,
  values: PlaceholderValues,
) => unknown;

/**
 * Monday comes first because day numbers start at 1 for Monday: day 1 is index 0.
 */
const DAY_STRING_CODE = [
  'rv_monday',
  'rv_tuesday',
  'rv_wednesday',
  'rv_thursday',
  'rv_friday',
  'rv_saturday',
  'rv_sunday',
] as const;

/** The value as a string; empty if it is missing or falsy, including 0. */
export function readText(values: PlaceholderValues, name: string): string {
  // Reads own properties only, so a name such as "constructor" does not pick up an inherited
  // member. The string "0" is truthy and is kept.
  const value = Object.hasOwn(values, name) ? values[name] : undefined;
  return value ? String(value) : '';
}

/** Parses the leading number: "12.5 km" gives 12.5. */
const readDecimal = (values: PlaceholderValues, name: string): number =>
  Number.parseFloat(readText(values, name));

/**
 * Cuts decimals off instead of rounding: "12345.9 km" gives 12345.
 */
const readInteger = (values: PlaceholderValues, name: string): number =>
  Number.parseInt(readText(values, name), 10);

/**
 * Anchored at the start only, so text after the seconds is ignored.
 */
const DATE_REGEX = /^(\d{2})\.(\d{2})\.(\d{4}) (\d{2}):(\d{2}):(\d{2})/;

/** Accepts ISO 8601 or "17.12.2026 10:05:00", which is read as UTC. */
function parseDateTime(text: string): number {
  const match = DATE_REGEX.exec(text);
  if (!match) return getTimeInMs(text);
  const [, day, month, year, hours, minutes, seconds] = match.map(Number);
  // Date.UTC counts months from 0, so "17.12.2026" passes 11. The fallbacks are there for the type
  // checker, since a match fills every group.
  return Date.UTC(year ?? 0, (month ?? 1) - 1, day, hours, minutes, seconds);
}

/** Lists weekday names (Monday is 1). Returns an empty string for none or all seven. */
function formatDayList(days: unknown, option?: string): string {
  if (!Array.isArray(days) || days.length >= DAY_STRING_CODE.length) return '';
  // Days outside 1 to 7 find no key and are dropped. With [1, "2"] the indexes are 0 and 1, which
  // gives the short names of Monday and Tuesday.
  return days
    .map((day) => DAY_STRING_CODE[Number.parseInt(day, 10) - 1])
    .filter((key) => key !== undefined)
    .map((key) => lookUp(option === 'long' ? key : `${key}_short`))
    .join(',');
}

const date: Stringifier = (name, _, values) =>
  formatDateOnly(parseDateTime(readText(values, name)));

const time: Stringifier = (name, _, values) => formatTime(parseDateTime(readText(values, name)));

const interval: Stringifier = (name, _, values) => {
  // One placeholder reads two values: "{$p,interval}" needs start_p and end_p, and is empty if
  // either is missing.
  const start = readText(values, `start_${name}`);
  const end = readText(values, `end_${name}`);
  return start && end && `${formatDate(parseDateTime(start))} - ${formatDate(parseDateTime(end))}`;
};

/**
 * Passes the raw value, because readText would turn the array into a string.
 */
const daylist: Stringifier = (name, option, values) => formatDayList(values[name], option);

const duration: Stringifier = (name, _, values) => formatDuration(readText(values, name));

const number: Stringifier = (name, option, values) => {
  switch (option) {
    case 'percent':
      // The raw value is a fraction: "0.256" becomes 25.6 before formatting.
      return formatPercent(readDecimal(values, name) * 100);
    case 'rpm':
      return formatRpm(readInteger(values, name));
    case 'integer':
      return formatNumber(readInteger(values, name));
    default:
      return formatNumber(readDecimal(values, name));
  }
};

const speed: Stringifier = (name, _, values) => formatSpeed(readDecimal(values, name));

const distance: Stringifier = (name, _, values) => formatDistance(readInteger(values, name));

const MILLILITRES_PER_LITRE = 1000;

/** A fuel level change, given in ml or in tenths of a percent of the tank. */
const difference: Stringifier = (name, _, values) => {
  // An absolute change wins over the relative one. A value of 0 counts as not given, so "0" falls
  // through to the relative change.
  const absolute = readDecimal(values, 'absolutefuelleveldifference');
  if (isValidNumber(absolute)) return formatMilliliters(absolute);
  const relative = readDecimal(values, name);
  if (!isValidNumber(relative)) return '---';
  // In ml. Tenths of a percent are thousandths, so 50 for a tank of 60000 ml is 60 * 50 = 3000 ml.
  // If the size is missing or below one litre, the change is shown as 5% instead.
  const tankSize = readDecimal(values, 'tankSize');
  return isNumber(tankSize) && tankSize >= MILLILITRES_PER_LITRE
    ? formatMilliliters((tankSize / MILLILITRES_PER_LITRE) * relative)
    : formatPercent(relative / 10);
};

/**
 * Messages refer to these keys by name, so renaming one breaks the texts that use it.
 */
export const stringifiers = {
  date,
  daylist,
  difference,
  distance,
  duration,
  interval,
  number,
  speed,
  time,
} satisfies Record<string, Stringifier>;
