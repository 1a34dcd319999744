import type { ManipulateType, OpUnitType } from 'dayjs';
import { isValidDate } from './dates';
import { type Moment, type MomentInput, toMoment } from './moments';

/** Inclusive at both ends. Without `end` it runs until now. */
export interface Interval {
  start?: string | null;
  end?: string | null;
}

export interface ClosedInterval {
  start: string;
  end: string;
}

const ofDays = (start: Moment, end: Moment = start): ClosedInterval => ({
  start: start.startOf('day').toISOString(),
  end: end.endOf('day').toISOString(),
});

/** From the start of the first `unit` to the end of the last, in local time. */
export const getDatesIntervalObject = (
  start: MomentInput,
  end: MomentInput,
  unit: OpUnitType = 'day',
): ClosedInterval => ({
  start: toMoment(start).startOf(unit).toISOString(),
  end: toMoment(end).endOf(unit).toISOString(),
});

const getLastTillNow = (
  reference?: MomentInput,
  unit: ManipulateType = 'days',
  count = 0,
): ClosedInterval => ofDays(toMoment(reference).subtract(count, unit), toMoment(reference));

const getNextFromNow = (
  reference?: MomentInput,
  unit: ManipulateType = 'months',
  count = 0,
): ClosedInterval => ofDays(toMoment(reference), toMoment(reference).add(count, unit));

const getDayDaysLater = (reference?: MomentInput, days = 1): ClosedInterval =>
  ofDays(toMoment(reference).add(days, 'days'));

export const getToday = (reference?: MomentInput) => getDayDaysLater(reference, 0);
export const getYesterday = (reference?: MomentInput) => getDayDaysLater(reference, -1);
export const getTomorrow = (reference?: MomentInput) => getDayDaysLater(reference, 1);

/** Today and the seven days before it. */
export const getLast7Days = (reference?: MomentInput) => getLastTillNow(reference, 'days', 7);
export const getLast30Days = (reference?: MomentInput) => getLastTillNow(reference, 'days', 30);

export const getLast7DaysAndTomorrow = (reference?: MomentInput): ClosedInterval => ({
  start: getLast7Days(reference).start,
  end: getTomorrow(reference).end,
});

export const getNextWeekFromNow = (reference?: MomentInput) =>
  getNextFromNow(reference, 'weeks', 1);
export const getNextMonthFromNow = (reference?: MomentInput) =>
  getNextFromNow(reference, 'months', 1);

/** The week containing `reference`, starting on its locale's first weekday. */
export const getThisWeek = (reference?: MomentInput) =>
  getDatesIntervalObject(reference, reference, 'week');

export const getThisWeekUntilToday = (reference?: MomentInput): ClosedInterval => ({
  start: getThisWeek(reference).start,
  end: getToday(reference).end,
});

/** Monday to Sunday in every locale. */
export function getLastWeek(reference?: MomentInput): ClosedInterval {
  const day = toMoment(reference).subtract(1, 'week');
  return ofDays(day.startOf('isoWeek'), day.endOf('isoWeek'));
}

export const getThisMonth = (reference?: MomentInput) =>
  getDatesIntervalObject(reference, reference, 'month');

export function getLastMonth(reference?: MomentInput): ClosedInterval {
  const day = toMoment(reference).subtract(1, 'month');
  return getDatesIntervalObject(day, day, 'month');
}

export interface IntervalOptions {
  requireStart?: boolean;
  requireEnd?: boolean;
}

export function isValidInterval(
  interval: Interval | null | undefined,
  { requireStart = true, requireEnd = false }: IntervalOptions = {},
): interval is Interval {
  if (!interval) return false;
  const isStartNeeded = requireStart || !requireEnd;
  const isEndNeeded = requireEnd || !requireStart;
  return (
    (!isStartNeeded || isValidDate(interval.start)) && (!isEndNeeded || isValidDate(interval.end))
  );
}

const toSeconds = (moment: Moment): string => `${moment.toISOString().slice(0, 19)}Z`;

/**
 * Formats an interval for API queries, in UTC with whole seconds. A missing end defaults to the end
 * of the start day, or to the end of today if `untilEndOfStartDay` is false.
 */
function toISO8601Duration(
  start: MomentInput,
  end?: MomentInput,
  untilEndOfStartDay = true,
): string {
  const last = end ?? toMoment(untilEndOfStartDay ? start : undefined).endOf('day');
  return `${toSeconds(toMoment(start))}/${toSeconds(toMoment(last))}`;
}

/**
 * Formats an interval for a query. Empty if the start is invalid; an invalid end counts as open.
 */
export const intervalToString = (
  interval: Interval | null | undefined,
  untilEndOfStartDay?: boolean,
): string =>
  isValidInterval(interval)
    ? toISO8601Duration(
        interval.start,
        isValidDate(interval.end) ? interval.end : undefined,
        untilEndOfStartDay,
      )
    : '';
