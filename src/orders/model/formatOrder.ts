/*
 * Turns an order into the short texts that show its title, status, times and destination. Nothing
 * here changes the order, and ages are worked out from a `now` that the caller passes in. Many
 * missing values end as a dash, or as the caller's own fallback where a function takes one.
 * Whether a time, a date or both appear depends on whether the order has a set time and, for
 * arrivals, on whether they fall on the planned day.
 */
import type { Address } from '@/addresses/model/addresses';
import { formatAddress, formatByAddressId } from '@/addresses/model/formatAddress';
import { formatLocationOrPosition } from '@/addresses/model/formatPlace';
import type { Records } from '@/core/records';
import { combineStrings } from '@/core/strings';
import { getTimeInMs } from '@/intl/model/dates';
import { getCurrentLocale } from '@/intl/model/dictionary';
import { formatDate, formatDateTime, formatTime } from '@/intl/model/formatDates';
import { formatDurationMs } from '@/intl/model/formatDurations';
import { SHORT_DATE_FORMATS } from '@/intl/model/formats';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import { translate } from '@/intl/model/translate';
import { type Order, OrderStates } from '@/vocabulary/orders';
import {
  differenceToMilliseconds,
  getArrival,
  getDifferenceInDays,
  getOrderPlannedTime,
  type TimeDifference,
} from './orderTimes';

type MaybeOrder = Order | undefined;

const { MDASH } = HTML_ENTITIES;
const MINUTE = 60_000;

const ORDER_TYPES_COMPLETE_STRINGS: Records<string> = {
  DELIVERY_ORDER: 'mdx_orders_type_delivery_order',
  PICKUP_ORDER: 'mdx_orders_type_pickup_order',
  SERVICE_ORDER: 'mdx_orders_type_service_order',
  UNKNOWN: 'mdx_orders_type_unknown_order',
};

/**
 * Derived from the states themselves, so `PICKUP_COMPLETED` maps to
 * `mdx_orders_state_pickup_completed`. A state added to `OrderStates` needs a translation under
 * the key built this way.
 */
const ORDER_STATES_STRINGS: Records<string> = Object.fromEntries(
  Object.values(OrderStates).map((state) => [state, `mdx_orders_state_${state.toLowerCase()}`]),
);

/** "Delivery order A-1001" */
export function formatOrderTitle(order: MaybeOrder): string {
  // A type outside the table leaves `key` undefined, and then `translate` is not called.
  const key = ORDER_TYPES_COMPLETE_STRINGS[order?.orderType ?? ''];
  return combineStrings([key && translate(key), order?.number]);
}

/** Also formats a number, which the service may send in place of the text. */
export const formatOrderNumber = (order: MaybeOrder): string =>
  String(order?.number ?? '').toUpperCase() || MDASH;

export function formatOrderStatus(order: MaybeOrder): string {
  const key = ORDER_STATES_STRINGS[order?.currentState ?? ''];
  return key ? translate(key) : MDASH;
}

/** The minutes since the order changed, or `undefined` once that is more than an hour. */
function getRecentAge(order: MaybeOrder, now: number): number | undefined {
  // Truncating keeps 60 min 59 s within the hour. If the time is missing and the result is NaN,
  // the comparison below fails and the age is `undefined`.
  const minutes = Math.trunc((now - getTimeInMs(order?.lastModifiedTime)) / MINUTE);
  // The service's clock can be ahead of the device's.
  return minutes <= 60 ? Math.max(minutes, 0) : undefined;
}

export function formatOrderLastModifiedTime(order: MaybeOrder, now: number): string {
  const minutes = getRecentAge(order, now);
  // Compared with `undefined` because 0 is a valid age.
  return minutes === undefined
    ? formatDateTime(order?.lastModifiedTime)
    : translate('mdx_minutes_ago', { minutes: `${minutes}` });
}

/** "Accepted: 5 minutes ago" */
export const formatOrderStatusLabel = (order: Order, now: number): string =>
  `${formatOrderStatus(order)}: ${formatOrderLastModifiedTime(order, now)}`;

/**
 * The fallback lets the search text pass an empty string, so that a dash does not become
 * searchable.
 */
export function formatOrderPlannedTime(order: MaybeOrder, fallback: string = MDASH): string {
  if (!order) return fallback;
  const planned = getOrderPlannedTime(order);
  // A whole-day order shows its date alone, since its time of day means nothing.
  return order.isExecutionTimeSet
    ? formatDateTime(planned, false, fallback)
    : formatDate(planned, SHORT_DATE_FORMATS[getCurrentLocale()], fallback);
}

export function formatOrderTimeWindow(order: MaybeOrder): string {
  // A tolerance of 0 counts as none, because a window would start and end at the same minute.
  if (!order?.isExecutionTimeSet || !order.arrivalTolerance) return MDASH;
  const planned = getOrderPlannedTime(order);
  const tolerance = order.arrivalTolerance * MINUTE;
  // An unreadable planned time would otherwise spoil both ends of the window. For 10:00 and a
  // tolerance of 30 the result is "09:30 - 10:30".
  return Number.isNaN(planned)
    ? MDASH
    : `${formatTime(planned - tolerance)} - ${formatTime(planned + tolerance)}`;
}

/**
 * Null, zero and negative values all read as no tolerance.
 */
export const formatOrderTolerance = (minutes: number | null | undefined): string =>
  minutes && minutes > 0
    ? `${minutes} ${translate('mdx_minutes')}`
    : translate('mdx_orders_edit_order_tolerance_none');

const isOnPlannedDay = (order: Order, time: string): boolean =>
  getDifferenceInDays(getTimeInMs(time), getOrderPlannedTime(order)) === 0;

/**
 * Shows the time alone on the planned day, and the date with the time on another day, where the
 * time by itself would mislead.
 */
export function formatOrderEstimatedTimeOfArrival(order: Order): string {
  const arrival = getArrival(order);
  return isOnPlannedDay(order, arrival) ? formatTime(arrival) : formatDateTime(arrival);
}

/**
 * Unlike the estimate above, an arrival on another day shows just its date.
 */
export const formatOrderTimeOfArrival = (order: Order, arrival: string): string =>
  isOnPlannedDay(order, arrival) ? formatTime(arrival) : formatDate(arrival);

/** "+2 h 14 min" */
export function formatTimeDifference(difference: TimeDifference): string {
  const text = formatDurationMs(
    differenceToMilliseconds(difference),
    difference.period === 'days' ? ['d'] : ['h', 'm'],
  );
  // A negative duration already brings its minus sign, so only the plus has to be added.
  return difference.value > 0 ? `+${text}` : text;
}

/** The saved address if the user has it, and otherwise what the order itself says. */
export function formatOrderDestination(
  order: MaybeOrder,
  addresses: Records<Address>,
  fallback: string = MDASH,
): string {
  const destination = order?.destinationAddress;
  if (!destination) return fallback;
  // A description of the place or position takes precedence over the address fields. The `||`
  // chain below also moves on when a step yields an empty string.
  const isDescribed = destination.locationDescription || destination.positionDescription;
  return (
    formatByAddressId(addresses, destination.addressId) ||
    (isDescribed ? formatLocationOrPosition(destination, true) : formatAddress(destination)) ||
    fallback
  );
}
