import { getTimeInMs } from '@/intl/model/dates';
import type { Order } from '@/vocabulary/orders';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** From this many hours on, a difference is given in whole hours. */
const MIN_WHOLE_HOURS = 4;

const DAY_AT_MIDNIGHT = /^\d{4}-\d\d-\d\d(?=T00:00|$)/;

const getStartOfDay = (time: number): number => new Date(time).setHours(0, 0, 0, 0);

/**
 * In milliseconds; `NaN` if there is none. A whole-day order yields local midnight of its day. That
 * is the day as written, whatever its time zone, if the time written is midnight. Any other time is
 * the planner's midnight converted to another zone, such as UTC.
 */
export function getOrderPlannedTime({
  executionDateTime,
  isExecutionTimeSet,
}: Pick<Order, 'executionDateTime' | 'isExecutionTimeSet'>): number {
  if (isExecutionTimeSet) return getTimeInMs(executionDateTime);
  const day = DAY_AT_MIDNIGHT.exec(executionDateTime)?.[0];
  return getStartOfDay(getTimeInMs(day ?? executionDateTime));
}

/** The estimated time of arrival, or else the actual one. */
export const getArrival = (order: Order): string =>
  order.estimatedTimeOfArrival || order.timeOfArrival || '';

/** Counts local calendar days. Rounded, because a day is not 24 hours long when the clocks change. */
export const getDifferenceInDays = (a: number, b: number): number =>
  Math.round((getStartOfDay(a) - getStartOfDay(b)) / DAY);

export interface TimeDifference {
  readonly period: 'days' | 'hours' | 'minutes';
  /** Negative for an early arrival; never 0. */
  readonly value: number;
}

/** How early or late the vehicle is. `undefined` if that is unknown or within the tolerance. */
export function getETATimeDifferenceForOrder(order: Order): TimeDifference | undefined {
  const arrival = getTimeInMs(getArrival(order));
  const planned = getOrderPlannedTime(order);
  if (Number.isNaN(arrival - planned)) return undefined;

  if (!order.isExecutionTimeSet) {
    const days = getDifferenceInDays(arrival, planned);
    return days === 0 ? undefined : { period: 'days', value: days };
  }
  const minutes = Math.trunc((Math.floor(arrival / MINUTE) * MINUTE - planned) / MINUTE);
  if (Math.abs(minutes) <= (order.arrivalTolerance ?? 0)) return undefined;
  const hours = Math.trunc((arrival - planned) / HOUR);
  return Math.abs(hours) >= MIN_WHOLE_HOURS
    ? { period: 'hours', value: hours }
    : { period: 'minutes', value: minutes };
}

const PERIOD_LENGTHS = { days: DAY, hours: HOUR, minutes: MINUTE } as const;

export const differenceToMilliseconds = ({ period, value }: TimeDifference): number =>
  value * PERIOD_LENGTHS[period];
