import { type DateValue, isValidDate } from '@/intl/model/dates';
import { getDatesIntervalObject, type Interval } from '@/intl/model/intervals';
import { type Moment, toMoment } from '@/intl/model/moments';

export interface CalendarLimits {
  /** The last selectable day. */
  max?: Moment;
  /** In days, inclusive. */
  maxRangeDuration?: number;
  /** The first selectable day. */
  min?: Moment;
  minRangeDuration?: number;
}

export interface DayRange {
  end?: Moment;
  start?: Moment;
}

export const DAYS_OF_WEEK = 7;

/** Short weekday names in the locale of `month`, starting with its first day of the week. */
export function getWeekdays(month: Moment): string[] {
  const data = month.localeData();
  const names = data.weekdaysShort();
  return [...names.slice(data.firstDayOfWeek()), ...names.slice(0, data.firstDayOfWeek())];
}

/** The full weeks that overlap the month. */
export function getWeeks(month: Moment): Moment[][] {
  const first = month.startOf('month');
  const before = (first.day() - month.localeData().firstDayOfWeek() + DAYS_OF_WEEK) % DAYS_OF_WEEK;
  return Array.from(
    { length: Math.ceil((before + month.daysInMonth()) / DAYS_OF_WEEK) },
    (_, week) =>
      Array.from({ length: DAYS_OF_WEEK }, (__, weekday) =>
        first.add(week * DAYS_OF_WEEK + weekday - before, 'day'),
      ),
  );
}

/** The start of an unfinished range, or `undefined` if picking `day` starts a new range. */
const getOpenStart = (day: Moment, { end, start }: DayRange): Moment | undefined =>
  end || day.isBefore(start, 'day') ? undefined : start;

export function canPickDay(
  day: Moment,
  range: DayRange,
  { max, maxRangeDuration = Number.POSITIVE_INFINITY, min, minRangeDuration = 1 }: CalendarLimits,
): boolean {
  if ((min && day.isBefore(min, 'day')) || (max && day.isAfter(max, 'day'))) return false;
  const start = getOpenStart(day, range);
  if (!start) return true;
  const length = day.startOf('day').diff(start.startOf('day'), 'day') + 1;
  return length >= minRangeDuration && length <= maxRangeDuration;
}

/** The first press starts a range and the second completes it. */
export function pickDay(day: Moment, range: DayRange): Interval {
  const start = getOpenStart(day, range);
  return start ? getDatesIntervalObject(start, day) : { start: day.startOf('day').toISOString() };
}

export const toDay = (value: DateValue): Moment | undefined =>
  isValidDate(value) ? toMoment(value) : undefined;

export const toRange = (interval: Interval | null | undefined): DayRange => ({
  end: toDay(interval?.end),
  start: toDay(interval?.start),
});
