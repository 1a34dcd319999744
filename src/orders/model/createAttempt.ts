import { getTimeInMs } from '@/intl/model/dates';
import type { Order } from '@/vocabulary/orders';
import { getDistanceBetweenPositions, isValidPosition } from '@/vocabulary/positions';
import { getExecutionDateTime } from './executionTime';
import type { OrderEditModel } from './orderEditModel';
import { getOrderPlannedTime } from './orderTimes';

/** A create request, kept in case it was processed although no response arrived. */
export interface CreateAttempt {
  /** The orders that existed before the request, as far as the app knew. */
  readonly knownOrderIds: readonly string[];
  readonly model: OrderEditModel;
  readonly startTime: number;
}

/** How far the device's clock may be ahead of the service's. */
const CLOCK_TOLERANCE = 120_000;
/** In metres; the service may round the coordinates that it stores. */
const SAME_PLACE_DISTANCE = 10;

const isSameText = (a: string | null | undefined, b: string | null): boolean =>
  (a ?? '').trim() === (b ?? '').trim();

/** Whether the order holds what saving the model should have stored. */
export function isSavedAs(order: Order, model: OrderEditModel): boolean {
  const { addressId, position } = order.destinationAddress ?? {};
  const wantedAddressId = model.destinationAddress?.addressId;
  return (
    getOrderPlannedTime(order) ===
      getTimeInMs(getExecutionDateTime(model.executionDate, model.executionTime)) &&
    Boolean(order.isExecutionTimeSet) === model.isExecutionTimeSet &&
    (!model.isExecutionTimeSet || (order.arrivalTolerance ?? 0) === model.arrivalTolerance) &&
    // The service may number an order that has no number.
    (!model.number || isSameText(order.number, model.number)) &&
    isSameText(order.contact?.name, model.contactName) &&
    isSameText(order.contact?.phone, model.contactPhone) &&
    isSameText(order.description, model.description) &&
    isSameText(order.objectId, model.objectId) &&
    isSameText(order.orderType, model.orderType) &&
    // The service may recognise any other place as one of the account's addresses.
    (!wantedAddressId || addressId === wantedAddressId) &&
    isValidPosition(position) &&
    getDistanceBetweenPositions(position, model.destinationAddress?.position) < SAME_PLACE_DISTANCE
  );
}

/** Strict, because mistaking another order for this one would lose the new one without notice. */
export const isResultOf = (order: Order, attempt: CreateAttempt): boolean =>
  order.currentState === 'UNSENT' &&
  !attempt.knownOrderIds.includes(order.orderId ?? '') &&
  // A number that the user has typed identifies the order, however wrong the device's clock is.
  (Boolean(attempt.model.number) ||
    getTimeInMs(order.lastModifiedTime) >= attempt.startTime - CLOCK_TOLERANCE) &&
  isSavedAs(order, attempt.model);
