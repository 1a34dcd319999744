import type { Order } from '@/vocabulary/orders';
import {
  isOrderCancellable,
  isOrderCompleted,
  isOrderDeletable,
  isOrderSendable,
  isOrderSent,
} from './orderStates';

/** What a user who may edit orders can do with this one. Duplicating follows `canEdit`. */
export const getOrderActions = (order: Order, canSendToVehicle: boolean) => ({
  canCancel: canSendToVehicle && isOrderCancellable(order),
  canDelete: isOrderDeletable(order) && (!order.objectId || canSendToVehicle),
  canEdit: !isOrderSent(order) || (canSendToVehicle && !isOrderCompleted(order)),
  canSend: canSendToVehicle && isOrderSendable(order),
});
