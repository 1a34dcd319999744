/*
 * Answers questions about an order from its `currentState` alone. `isIn` turns a list of states
 * into a predicate, and most exported checks are such predicates, while a few negate one or
 * compare the state directly. The lists overlap on purpose of their questions: an 'ACCEPTED' order
 * is both pending and on the way, so callers that need one answer must fix an order of tests.
 */
import {
  ACTIVE_ORDER_STATES,
  DELETABLE_ORDER,
  NEGATIVE_ORDER_STATES,
  NOT_CANCELABLE_ORDER,
  type Order,
  type OrderStates,
  SENDABLE_ORDER,
} from '@/vocabulary/orders';

type WithState = Pick<Order, 'currentState'> | undefined;

const ORDER_ON_THE_WAY: readonly OrderStates[] = [
  'ACCEPTED',
  'DELIVERY_STARTED',
  'PICKUP_STARTED',
  'SERVICE_STARTED',
];

/**
 * A finished step such as 'DELIVERY_COMPLETED' still counts as active; `isOrderCompleted` accepts
 * 'COMPLETED' alone.
 */
const ORDER_ACTIVE: readonly OrderStates[] = [
  ...ACTIVE_ORDER_STATES,
  'DELIVERY_COMPLETED',
  'DELIVERY_DEPARTED',
  'PICKUP_COMPLETED',
  'PICKUP_DEPARTED',
  'SERVICE_COMPLETED',
  'SERVICE_DEPARTED',
  'RESUMED',
];

const ORDER_PENDING: readonly OrderStates[] = ['ACCEPTED', 'READ', 'RECEIVED', 'SENT', 'SUSPENDED'];

/**
 * A missing order or state is in no list, so the predicate returns false. A plain negation of it
 * therefore returns true for a missing order.
 */
const isIn =
  (states: readonly OrderStates[]) =>
  (order: WithState): boolean =>
    order?.currentState != null && states.includes(order.currentState);

export const isOrderActive = isIn(ORDER_ACTIVE);
export const isOrderPending = isIn(ORDER_PENDING);
export const isOrderCompleted = isIn(['COMPLETED']);
export const isOrderSuspended = isIn(['SUSPENDED']);
/** Ended without being completed. */
export const isOrderFlowCancelled = isIn(NEGATIVE_ORDER_STATES);
/** Accepted or started, with the vehicle not at the destination yet. */
export const isOrderOnTheWay = isIn(ORDER_ON_THE_WAY);
export const isOrderArrivalTimeVisibleInDetailsView = isIn([
  ...ORDER_ACTIVE,
  'ACCEPTED',
  'COMPLETED',
]);

export const isOrderSendable = isIn(SENDABLE_ORDER);
/** An order keeps its vehicle once it has been sent, unless it is cancelled or rejected. */
export const isOrderVehicleLocked = (order: WithState): boolean =>
  Boolean(order?.currentState) && !isOrderSendable(order);
export const isOrderDeletable = isIn(DELETABLE_ORDER);
/**
 * Also true for a missing order, since undefined differs from 'UNSENT'.
 */
export const isOrderSent = (order: WithState): boolean => order?.currentState !== 'UNSENT';
export const isOrderCancellable = (order: WithState): boolean => !isIn(NOT_CANCELABLE_ORDER)(order);
