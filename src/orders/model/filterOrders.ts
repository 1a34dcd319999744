/*
 * Builds the tests that narrow a list of orders by status, vehicle and period, and the text that a
 * search looks through. Each `create…` function takes the user's choice once and returns a
 * function to run on single orders. An empty choice of statuses or vehicles lets every order pass.
 * The status table feeds both the type of the filter settings and `createStatusTest`, so a status
 * filter is defined in that one place.
 */
import type { Address } from '@/addresses/model/addresses';
import type { GetText } from '@/core/listSearch';
import type { Records } from '@/core/records';
import { getTimeInMs } from '@/intl/model/dates';
import { getToday, type Interval } from '@/intl/model/intervals';
import type { Order } from '@/vocabulary/orders';
import {
  formatOrderDestination,
  formatOrderPlannedTime,
  formatOrderStatusLabel,
  formatOrderTitle,
} from './formatOrder';
import {
  isOrderActive,
  isOrderCompleted,
  isOrderFlowCancelled,
  isOrderSent,
  isOrderSuspended,
} from './orderStates';
import { getETATimeDifferenceForOrder, getOrderPlannedTime } from './orderTimes';

type OrderTest = (order: Order) => boolean;

/**
 * A suspended order is not open, so it shows up as "in process" but not as "delayed", "on time" or
 * "not yet started".
 */
const isOpen: OrderTest = (order) =>
  !isOrderCompleted(order) && !isOrderSuspended(order) && !isOrderFlowCancelled(order);

/** In display order. */
export const ORDER_STATUS_FILTERS = [
  {
    type: 'orderStatusInProcess',
    label: 'mdx_orders_filtertype_in_process',
    test: (order) => isOrderActive(order) || isOrderSuspended(order),
  },
  {
    // Includes early arrivals.
    type: 'orderStatusDelayed',
    label: 'mdx_orders_filtertype_delayed',
    test: (order) => isOpen(order) && getETATimeDifferenceForOrder(order) !== undefined,
  },
  {
    type: 'orderStatusOnTime',
    label: 'mdx_orders_filtertype_on_time',
    // The estimate is checked by itself, so that an open order without one is not reported as on
    // time merely because it has no time difference.
    test: (order) =>
      isOpen(order) &&
      Boolean(order.estimatedTimeOfArrival) &&
      !getETATimeDifferenceForOrder(order),
  },
  { type: 'orderStatusFinished', label: 'mdx_orders_filtertype_finished', test: isOrderCompleted },
  {
    type: 'orderStatusCancelled',
    label: 'mdx_orders_filtertype_cancelled',
    test: isOrderFlowCancelled,
  },
  {
    type: 'orderStatusNotYetAssigned',
    label: 'mdx_orders_filtertype_not_yet_assigned',
    test: (order) => !order.objectId,
  },
  {
    type: 'orderStatusNotYetSent',
    label: 'mdx_orders_filtertype_not_yet_sent',
    // Overlaps with the filter before it: an order without a vehicle matches both.
    test: (order) => !order.objectId || !isOrderSent(order),
  },
  {
    type: 'orderStatusNotYetStarted',
    label: 'mdx_orders_filtertype_not yet started',
    test: (order) => isOpen(order) && !isOrderActive(order),
  },
] as const satisfies readonly { type: string; label: string; test: OrderTest }[];

/**
 * The keys follow from the table, where `as const` keeps each `type` a literal.
 */
export type OrderStatusFilters = Partial<
  Record<(typeof ORDER_STATUS_FILTERS)[number]['type'], boolean>
>;

/** An order has to match any one of the filters that are on. */
export function createStatusTest(filters: OrderStatusFilters): OrderTest {
  const active = ORDER_STATUS_FILTERS.filter(({ type }) => filters[type]);
  // `some` is false for an empty list, so without the length check, switching off the last filter
  // would hide all orders.
  return (order) => active.length === 0 || active.some(({ test }) => test(order));
}

/** An unassigned order always passes, since it could still go to any of the vehicles. */
export function createObjectsTest(selectedObjectIds: readonly string[]): OrderTest {
  const selected = new Set(selectedObjectIds);
  // An empty selection means all vehicles, not none.
  return ({ objectId }) => selected.size === 0 || !objectId || selected.has(objectId);
}

/** A period without an end is its first day. An order without a planned time always passes. */
export function createPeriodTest({ end, start }: Interval): OrderTest {
  const from = getTimeInMs(start);
  const until = getTimeInMs(end ?? getToday(start).end);
  return (order) => {
    const planned = getOrderPlannedTime(order);
    // Both bounds belong to the period. The negation matters: a missing planned time is NaN, which
    // fails both comparisons and so passes, whereas `planned >= from && planned <= until` would
    // drop the order.
    return !(planned < from || planned > until);
  };
}

/** What an order's row says at the given time. */
export const createGetOrderSearchText =
  (addresses: Records<Address>, objectLabels: Records<string>, now: number): GetText<Order> =>
  (order) =>
    [
      formatOrderDestination(order, addresses, ''),
      formatOrderTitle(order),
      formatOrderStatusLabel(order, now),
      formatOrderPlannedTime(order, ''),
      objectLabels[order.objectId ?? ''],
    ].join(' ');
