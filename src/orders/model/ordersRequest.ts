import type { RequestOptions } from '@/core/resource/actions';
import { getToday, getYesterday, type Interval, intervalToString } from '@/intl/model/intervals';

export const ORDERS_LIMIT = 1000;

/**
 * The orders of a period, for one vehicle or for all, and those of the day before: an order for the
 * whole first day starts before this device's midnight if it was planned in a time zone further east.
 */
export const getOrdersRequest = ({ end, start }: Interval, objectId?: string): RequestOptions => ({
  query: {
    'executionTime-interval':
      intervalToString({ end: end ?? getToday(start).end, start: getYesterday(start).start }) ||
      undefined,
    limit: ORDERS_LIMIT,
    objectId: objectId || undefined,
  },
});
