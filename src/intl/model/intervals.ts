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

const getLastTillNow = (reference: MomentInput, days: number): ClosedInterval =>
  ofDays(toMoment(reference).subtract(days, 'days'), toMoment(reference));

const getNextFromNow = (reference: MomentInput, unit: ManipulateType): ClosedInterval =>
  ofDays(toMoment(reference), toMoment(reference).add(1, unit));

const getDayDaysLater = (reference: MomentInput, days: number): ClosedInterval =>
  ofDays(toMoment(reference).add(days, 'days'));

export const getToday = (reference?: MomentInput) => getDayDaysLater(reference, 0);
export const getYesterday = (reference?: MomentInput) => getDayDaysLater(reference, -1);
export const getTomorrow = (reference?: MomentInput) => getDayDaysLater(reference, 1);

/** Today and the seven days before it. */
export const getLast7Days = (reference?: MomentInput) => getLastTillNow(reference, 7);
export const getLast30Days = (reference?: MomentInput) => getLastTillNow(reference, 30);

export const getLast7DaysAndTomorrow = (reference?: MomentInput): ClosedInterval => ({
  start: getLast7Days(reference).start,
  end: getTomorrow(reference).end,
});

export const getNextWeekFromNow = (reference?: MomentInput) => getNextFromNow(reference, 'weeks');
export const getNextMonthFromNow = (reference?: MomentInput) => getNextFromNow(reference, 'months');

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

const toSeconds = (moment: Moment): string => `${moment.toISOString().slice(0, 19)}Z`;

/**
 * Formats an interval for a query, in UTC with whole seconds. Empty if the start is invalid; a
 * missing or invalid end defaults to the end of the start day.
 */
export function intervalToString(interval: Interval | null | undefined): string {
  if (!interval || !isValidDate(interval.start)) return '';
  const start = toMoment(interval.start);
  const end = isValidDate(interval.end) ? toMoment(interval.end) : start.endOf('day');
  return `${toSeconds(start)}/${toSeconds(end)}`;
}
