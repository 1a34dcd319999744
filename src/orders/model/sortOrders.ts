import { translate } from '@/intl/model/translate';
import type { Order } from '@/vocabulary/orders';
import { isOrderActive, isOrderCompleted, isOrderPending } from './orderStates';
import { getOrderPlannedTime } from './orderTimes';

function getSortTime(order: Order): number {
  const planned = getOrderPlannedTime(order);
  if (Number.isNaN(planned)) return Number.MAX_SAFE_INTEGER;
  return order.isExecutionTimeSet ? planned : new Date(planned).setHours(23, 59, 59, 999);
}

/** Latest first. Whole-day orders head their day, and orders without a day head the list. */
export const sortOrders = (orders: readonly Order[]): Order[] =>
  orders
    .map((order) => ({ order, time: getSortTime(order) }))
    .sort((a, b) => b.time - a.time)
    .map(({ order }) => order);

const SECTIONS = [
  { hasCount: false, test: isOrderActive, title: 'mdx_active_order' },
  { hasCount: true, test: isOrderPending, title: 'mdx_pending_orders' },
  { hasCount: true, test: isOrderCompleted, title: 'mdx_finished_orders' },
] as const;

const getSection = (order: Order) => SECTIONS.find(({ test }) => test(order));

export const getOrderSectionKey = (order: Order): string => getSection(order)?.title ?? '';

/** The header above the orders of one section: "Pending (3)". */
export function formatOrderSection(orders: readonly [Order, ...Order[]]): string {
  const title = translate(getOrderSectionKey(orders[0]));
  return getSection(orders[0])?.hasCount ? `${title} (${orders.length})` : title;
}

/** Active, pending, then finished orders. Unsent and cancelled ones are left out. */
export const separateOrdersByState = (orders: readonly Order[]): Order[] =>
  SECTIONS.flatMap(({ test }) => orders.filter(test));
