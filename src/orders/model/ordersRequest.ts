import type { RequestOptions } from '@/core/resource/actions';
import { type Interval, intervalToString } from '@/intl/model/intervals';

export const ORDERS_LIMIT = 1000;

/** The orders of a period, for one vehicle or for all. */
export const getOrdersRequest = (interval: Interval, objectId?: string): RequestOptions => ({
  query: {
    'executionTime-interval': intervalToString(interval) || undefined,
    limit: ORDERS_LIMIT,
    objectId: objectId || undefined,
  },
});
