import { selectHasViewOrderControlFlag } from '@/account/state/permissions';
import { defineAction } from '@/core/defineAction';
import { getArrayLength } from '@/core/lists';
import { omit, type Records } from '@/core/records';
import { patchSingle } from '@/core/resource/resourceState';
import type { State } from '@/core/types';
import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import { createSelectWrites } from '@/server/state/writes';
import { selectIsLiveChannelDown } from '@/sync/state/liveChannel';
import { type Order, orderPropType } from '@/vocabulary/orders';
import { ORDERS_LIMIT } from '../model/ordersRequest';

/**
 * Fetches each of these orders that is not known yet, or not in the list if they have moved.
 * Repeating the request costs nothing.
 */
export const requestOrdersByOrderIds = defineAction(
  'orders/FETCH_ORDERS_BY_ORDER_IDS_SAGA',
  (orderIds: readonly string[], haveMoved = false) => ({ haveMoved, orderIds }),
);

/** Fetches the order even if it is known. */
export const refreshOrderByOrderId = defineAction(
  'orders/REFRESH_ORDER_BY_ORDER_ID_SAGA',
  (orderId: string) => ({ orderId }),
);

/** `order` is null if the service does not have it. */
export const receiveOrder = defineAction(
  'orders/RECEIVE_ORDER',
  (orderId: string, order: Order | null) => ({ order, orderId }),
);
export const errorOrder = defineAction('orders/ERROR_ORDER', (orderId: string) => ({ orderId }));

export type OrderChange = 'cancel' | 'delete' | 'send';

export const changeOrder = defineAction(
  'orders/CHANGE_ORDER_SAGA',
  (orderId: string, change: OrderChange) => ({ change, orderId }),
);
export const sendOrder = (orderId: string) => changeOrder(orderId, 'send');

interface ExtraState {
  /** Whether the latest request for an order by its id failed. */
  readonly failures: Records<boolean>;
  readonly isTruncated: boolean;
  /**
   * The orders that were requested by id or changed here; null for one that no longer exists. They
   * survive list responses, because the user may be looking at an order outside the list's period.
   */
  readonly single: Records<Order | null>;
}

const extraState: ExtraState = { failures: {}, isTruncated: false, single: {} };

function keep<Slice extends ExtraState & { readonly data: Records<Order> }>(
  slice: Slice,
  orderIds: readonly string[],
): Slice {
  const listed = orderIds.flatMap((id) => {
    const order = slice.data[id];
    return order && order !== slice.single[id] ? [[id, order] as const] : [];
  });
  return listed.length > 0
    ? { ...slice, single: { ...slice.single, ...Object.fromEntries(listed) } }
    : slice;
}

/**
 * Holds the response to one `getOrdersRequest`. Live changes and writes add orders that may not
 * belong to it, so lists must filter by period and vehicle themselves.
 */
export const ordersResource = defineResource({
  name: 'orders',
  key: 'orderId',
  schema: orderPropType,
  route: ROUTES.ORDERS,
  parameterized: true,
  unconditional: true,
  permission: selectHasViewOrderControlFlag,
  preventPatchAdd: true,
  refreshOnResume: true,
  poll: { interval: 60_000, modules: ['orders'], when: selectIsLiveChannelDown },
  live: { modules: ['map', 'objects', 'orders'] },
  extraState,
  handlers: (on, { patch, receive }) => [
    on(receive, (slice, { body }) => ({
      ...slice,
      isTruncated: getArrayLength(body) >= ORDERS_LIMIT,
    })),
    on(patch, (slice, { changes }) => ({
      ...slice,
      single: patchSingle(slice.single, changes),
    })),
    on(requestOrdersByOrderIds, (slice, { orderIds }) => keep(slice, orderIds)),
    on(refreshOrderByOrderId, (slice, { orderId }) =>
      keep({ ...slice, failures: omit(slice.failures, orderId) }, [orderId]),
    ),
    on(receiveOrder, (slice, { order, orderId }) => ({
      ...slice,
      data: order ? { ...slice.data, [orderId]: order } : omit(slice.data, orderId),
      single: { ...slice.single, [orderId]: order },
    })),
    on(errorOrder, (slice, { orderId }) => ({
      ...slice,
      failures: { ...slice.failures, [orderId]: true },
    })),
  ],
  normalize: (slice) => keep(slice, Object.keys(slice.single)),
});

export const { request: requestOrders, refresh: refreshOrders } = ordersResource;

export const selectOrdersIsTruncated = (state: State) => ordersResource.select(state).isTruncated;

export function selectKnownOrderIds(state: State): string[] {
  const { data, single } = ordersResource.select(state);
  return Object.keys({ ...data, ...single });
}

export const createSelectOrderByOrderId =
  (orderId: string | null | undefined) =>
  (state: State): Order | undefined => {
    const { data, single } = ordersResource.select(state);
    return orderId ? (data[orderId] ?? single[orderId] ?? undefined) : undefined;
  };

/** `gone` once the service has reported that the order does not exist. */
export const createSelectOrderLoadStatus =
  (orderId: string) =>
  (state: State): 'failed' | 'gone' | 'loaded' | 'unknown' => {
    const { data, failures, single } = ordersResource.select(state);
    if (data[orderId] ?? single[orderId]) return 'loaded';
    if (single[orderId] === null) return 'gone';
    return failures[orderId] ? 'failed' : 'unknown';
  };

const selectWrites = createSelectWrites(ordersResource.name);

/** Whether the order is being sent, cancelled or deleted. */
export const createSelectIsOrderBusy =
  (orderId: string) =>
  (state: State): boolean =>
    orderId in selectWrites(state);
