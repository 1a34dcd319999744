import { call, delay, put, race, type SagaGenerator, select, takeEvery } from 'typed-redux-saga';
import { createSelectAddressByAddressId, selectAddressesData } from '@/addresses/state/addresses';
import type { ActionOf } from '@/core/defineAction';
import { logger } from '@/core/logger';
import { isEqual } from '@/core/records';
import { showToast } from '@/core/state/toast';
import type { State } from '@/core/types';
import { getToday } from '@/intl/model/intervals';
import { createSelectLocationByLocationId } from '@/map/state/locations';
import { createSelectPointOnMapByPointOnMapId } from '@/map/state/pointOnMap';
import type { ScreenProps } from '@/navigation/model/params';
import { createSelectObjectByObjectId } from '@/objects/state/enrichedObjects';
import { objectsResource } from '@/objects/state/objects';
import { apiAction, fetchApiAction } from '@/server/effects/apiCall';
import { createSagas } from '@/server/effects/createSagas';
import {
  mayHaveBeenProcessed,
  NotFoundError,
  NotSentError,
  SessionEndedError,
} from '@/server/model/errors';
import { ROUTES } from '@/server/model/routes';
import { type CreateAttempt, isResultOf, isSavedAs } from '../model/createAttempt';
import {
  getDuplicateOrder,
  getNewOrderEditModel,
  getOrderEditModelFromOrder,
  type OrderEditModel,
} from '../model/orderEditModel';
import { getOrderFromOrderEditModel } from '../model/orderPayload';
import { getOrdersRequest } from '../model/ordersRequest';
import { validateOrder } from '../model/validateOrder';
import {
  changeSaveState,
  type OrderDraft,
  saveEditOrder,
  selectOrderDraft,
  setEditOrder,
  startOrderEdit,
} from '../state/orderEdit';
import {
  createSelectOrderByOrderId,
  ordersResource,
  receiveOrder,
  refreshOrders,
  selectKnownOrderIds,
  sendOrder,
} from '../state/orders';
import { changeOrderSaga, isOrder, requestOrderByOrderIdSaga, type StoredOrder } from './orders';

const { repeatReading } = createSagas(ordersResource);

/** Limits how long the user waits to learn whether an order was saved. */
const SEARCH_TIMEOUT = 6000;

/** `undefined` if the order to edit or copy is unknown. */
function selectInitialModel(state: State, params: ScreenProps<'orderEdit'>) {
  const { addressId, isDuplicate, locationId, objectId = '', orderId, pointOnMapId } = params;
  if (orderId) {
    const order = createSelectOrderByOrderId(orderId)(state);
    const model = order && getOrderEditModelFromOrder(order, selectAddressesData(state));
    return model && isDuplicate ? getDuplicateOrder(model) : model;
  }
  const destinationAddress =
    createSelectAddressByAddressId(addressId)(state) ??
    createSelectPointOnMapByPointOnMapId(pointOnMapId)(state) ??
    createSelectLocationByLocationId(locationId)(state);
  return { ...getNewOrderEditModel(), destinationAddress, objectId };
}

function* startOrderEditSaga({ form, params }: ActionOf<typeof startOrderEdit>) {
  const model = yield* select(selectInitialModel, params);
  if (model) yield* put(setEditOrder(form, model));
}

/** The caller stores the order. The resource's write sagas would only add it to the current list. */
function* writeOrderSaga(model: OrderEditModel): SagaGenerator<StoredOrder> {
  const options = { expectsJson: true, payload: getOrderFromOrderEditModel(model) };
  const request = model.orderId
    ? apiAction.put(ROUTES.ORDERS, { ...options, routeSuffix: [model.orderId] })
    : apiAction.post(ROUTES.ORDERS, options);
  const { body } = yield* call(fetchApiAction, request);
  if (!isOrder(body)) throw new Error('No order in the response to a save');
  return body;
}

/** Reads the order back if the response was lost. */
function* updateOrderSaga(model: OrderEditModel): SagaGenerator<StoredOrder> {
  try {
    return yield* writeOrderSaga(model);
  } catch (error) {
    if (error instanceof SessionEndedError || !mayHaveBeenProcessed(error)) throw error;
    const { order } = yield* race({
      order: call(requestOrderByOrderIdSaga, model),
      timeout: delay(SEARCH_TIMEOUT),
    });
    if (!isOrder(order) || !isSavedAs(order, model)) throw error;
    return order;
  }
}

/** Requests the vehicle's orders of the planned day, because the list may not include the order. */
function* findCreatedOrderSaga(attempt: CreateAttempt): SagaGenerator<StoredOrder | undefined> {
  const { executionDate, objectId } = attempt.model;
  const { query } = getOrdersRequest(getToday(executionDate), objectId);
  const { response } = yield* race({
    response: call(fetchApiAction, apiAction.get(ROUTES.ORDERS, { query })),
    timeout: delay(SEARCH_TIMEOUT),
  });
  if (!Array.isArray(response?.body)) throw new Error('Could not look for the created order');
  return response.body.filter(isOrder).find((order) => isResultOf(order, attempt));
}

/** Continues with the order that a request created although its response was lost, if there is one. */
function* insertOrderSaga(draft: OrderDraft): SagaGenerator<StoredOrder> {
  const { model, unconfirmedCreate: earlier } = draft;
  const created = earlier && (yield* findCreatedOrderSaga(earlier));
  if (created) {
    if (isEqual(model, earlier.model)) return created;
    const number = model.number || created.number || '';
    return yield* updateOrderSaga({ ...model, number, orderId: created.orderId });
  }

  yield* put(changeSaveState(draft, { unconfirmedCreate: undefined }));
  const knownOrderIds = yield* select(selectKnownOrderIds);
  const attempt = { knownOrderIds, model, startTime: Date.now() };
  try {
    return yield* writeOrderSaga(model);
  } catch (error) {
    if (error instanceof SessionEndedError || !mayHaveBeenProcessed(error)) throw error;
    yield* put(changeSaveState(draft, { unconfirmedCreate: attempt }));
    yield* put(refreshOrders());
    const order = yield* findCreatedOrderSaga(attempt);
    if (!order) throw error;
    return order;
  }
}

function* reportFailureSaga({ host, model }: OrderDraft, error: unknown) {
  logger.warn(error);
  if (error instanceof SessionEndedError) return;
  const current = yield* select(selectOrderDraft, host);
  if (current?.unconfirmedCreate || mayHaveBeenProcessed(error)) {
    yield* put(showToast('app_order_save_unconfirmed'));
  } else if (error instanceof NotFoundError && model.orderId) {
    yield* put(receiveOrder(model.orderId, null));
    yield* put(showToast('app_order_gone'));
  } else {
    const isOffline = error instanceof NotSentError;
    yield* put(showToast(isOffline ? 'cvl_no-internet-connection' : 'app_order_save_failed'));
  }
}

/** The form shows such an order as unassigned. */
const selectIsVehicleGone = (state: State, { objectId }: OrderEditModel): boolean =>
  objectsResource.selectIsKnown(state) && !createSelectObjectByObjectId(objectId)(state);

function* saveEditOrderSaga({ host, isSending }: ActionOf<typeof saveEditOrder>) {
  const draft = yield* select(selectOrderDraft, host);
  if (!draft || draft.isSaving) return;
  const objectId = (yield* select(selectIsVehicleGone, draft.model)) ? '' : draft.model.objectId;
  const invalidFields = validateOrder({ ...draft.model, objectId }, isSending);
  const isValid = invalidFields.length === 0;
  yield* put(changeSaveState(draft, { invalidFields, isChanged: true, isSaving: isValid }));
  if (!isValid) return;

  try {
    const order = yield* draft.model.orderId
      ? updateOrderSaga(draft.model)
      : insertOrderSaga(draft);
    yield* put(receiveOrder(order.orderId, order));
    yield* repeatReading();
    // A failure to send shows its own toast, and the order stays saved.
    if (isSending) yield* changeOrderSaga(sendOrder(order.orderId));
    yield* put(changeSaveState(draft, { savedOrder: order }));
  } catch (error) {
    yield* put(changeSaveState(draft, { isSaving: false }));
    yield* reportFailureSaga(draft, error);
  }
}

export function* orderEditSaga() {
  yield* takeEvery(startOrderEdit.match, startOrderEditSaga);
  yield* takeEvery(saveEditOrder.match, saveEditOrderSaga);
}
