import type { Action } from 'redux';
import { buffers, channel } from 'redux-saga';
import {
  call,
  fork,
  put,
  race,
  type SagaGenerator,
  select,
  take,
  takeEvery,
} from 'typed-redux-saga';
import { selectHasViewOrderControlFlag } from '@/account/state/permissions';
import { unbatch } from '@/core/batch';
import { logger } from '@/core/logger';
import { isRecord } from '@/core/records';
import { resetAppState } from '@/core/state/app';
import { isValidString } from '@/core/strings';
import { apiAction, fetchApiAction } from '@/server/effects/apiCall';
import { createSagas } from '@/server/effects/createSagas';
import { writeSaga } from '@/server/effects/writeSaga';
import { NotFoundError, SessionEndedError } from '@/server/model/errors';
import { ROUTES } from '@/server/model/routes';
import type { Order } from '@/vocabulary/orders';
import { isOrderSendable } from '../model/orderStates';
import {
  changeOrder,
  createSelectOrderLoadStatus,
  errorOrder,
  type OrderChange,
  ordersResource,
  receiveOrder,
  refreshOrderByOrderId,
  requestOrdersByOrderIds,
} from '../state/orders';

const { fetchRecord, repeatReading } = createSagas(ordersResource);

/** A conversation can mention hundreds of orders. */
const MAX_PARALLEL_REQUESTS = 4;

export type StoredOrder = Order & { readonly orderId: string };

export const isOrder = (body: unknown): body is StoredOrder =>
  isRecord(body) && isValidString(body.orderId);

/** Fetches and stores one order. Returns null if it does not exist, and `undefined` on failure. */
export function* requestOrderByOrderIdSaga({
  orderId,
}: {
  readonly orderId: string;
}): SagaGenerator<Order | null | undefined> {
  if (!orderId) return undefined;
  try {
    const body = yield* fetchRecord({ routeSuffix: [orderId] });
    if (!isOrder(body)) throw new Error(`No order in the response for ${orderId}`);
    yield* put(receiveOrder(orderId, body));
    return body;
  } catch (error) {
    logger.warn(error);
    if (error instanceof NotFoundError) {
      yield* put(receiveOrder(orderId, null));
      return null;
    }
    if (!(error instanceof SessionEndedError)) yield* put(errorOrder(orderId));
    return undefined;
  }
}

function* requestUnknownOrdersSaga() {
  const queue = channel<string>(buffers.expanding());
  const queued = new Set<string>();
  for (let count = 0; count < MAX_PARALLEL_REQUESTS; count += 1) {
    yield* fork(function* () {
      while (true) {
        const orderId = yield* take(queue);
        const listed = yield* select(ordersResource.selectData);
        if (!listed[orderId]) yield* requestOrderByOrderIdSaga({ orderId });
        queued.delete(orderId);
      }
    });
  }
  yield* takeEvery(requestOrdersByOrderIds.match, function* ({ haveMoved, orderIds }) {
    if (!(yield* select(selectHasViewOrderControlFlag))) return;
    for (const orderId of orderIds) {
      const status = yield* select(createSelectOrderLoadStatus(orderId));
      const isKnown = !haveMoved && (status === 'loaded' || status === 'gone');
      if (isKnown || queued.has(orderId)) continue;
      queued.add(orderId);
      yield* put(queue, orderId);
    }
  });
}

/** Only a new day or vehicle can bring an order into the list; other patches are not worth a request. */
const getMovedOrderIds = (action: Action): string[] =>
  unbatch(action)
    .filter(ordersResource.patch.match)
    .flatMap(({ changes }) => Object.entries(changes))
    .flatMap(([orderId, patch]) => (patch?.executionDateTime || patch?.objectId ? orderId : []));

function* requestMovedOrdersSaga(action: Action) {
  if (yield* select(ordersResource.selectIsKnown)) {
    yield* put(requestOrdersByOrderIds(getMovedOrderIds(action), true));
  }
}

/** Returns whether the response held the changed order. */
function* postChangeSaga(orderId: string, change: 'cancel' | 'send'): SagaGenerator<boolean> {
  const query = change === 'send' ? { timeZoneOffSet: 0 - new Date().getTimezoneOffset() } : {};
  const request = apiAction.post(ROUTES.ORDERS, { query, routeSuffix: [orderId, change] });
  const { body } = yield* call(fetchApiAction, request);
  if (isOrder(body)) yield* put(receiveOrder(orderId, body));
  return isOrder(body);
}

function* deleteSaga(orderId: string): SagaGenerator<boolean> {
  try {
    yield* call(fetchApiAction, apiAction.delete(ROUTES.ORDERS, { routeSuffix: [orderId] }));
  } catch (error) {
    if (!(error instanceof NotFoundError)) throw error;
  }
  yield* put(receiveOrder(orderId, null));
  return true;
}

const HAS_TAKEN_EFFECT: Record<OrderChange, (order: Order | null) => boolean> = {
  cancel: (order) => order?.currentState === 'CANCELLED',
  delete: (order) => order === null,
  send: (order) => order !== null && !isOrderSendable(order),
};

/** Sends, cancels or deletes an order: `changeOrderSaga(sendOrder(id))`. A failure shows a toast. */
export function* changeOrderSaga({ change, orderId }: ReturnType<typeof changeOrder>) {
  if (!orderId) return;
  yield* writeSaga<OrderChange>({
    resourceName: ordersResource.name,
    id: orderId,
    value: change,
    *send(value) {
      const isDone = yield* value === 'delete'
        ? deleteSaga(orderId)
        : postChangeSaga(orderId, value);
      yield* repeatReading();
      return isDone ? value : undefined;
    },
    *read(value) {
      const order = yield* requestOrderByOrderIdSaga({ orderId });
      return order !== undefined && HAS_TAKEN_EFFECT[value](order) ? value : undefined;
    },
  });
}

export function* ordersSaga() {
  yield* takeEvery(refreshOrderByOrderId.match, requestOrderByOrderIdSaga);
  yield* takeEvery(changeOrder.match, changeOrderSaga);
  yield* takeEvery((action: Action) => getMovedOrderIds(action).length > 0, requestMovedOrdersSaga);
  // Restarted at sign-out, which drops the queue.
  while (true) yield* race([call(requestUnknownOrdersSaga), take(resetAppState.match)]);
}
