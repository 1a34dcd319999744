import type { Address } from '@/addresses/model/addresses';
import type { MaybeLocation } from '@/addresses/model/locations';
import { findRecord, isEmpty, type Records } from '@/core/records';
import { formatTime } from '@/intl/model/formatDates';
import { toMoment } from '@/intl/model/moments';
import { type Order, type OrderAddress, OrderTypes } from '@/vocabulary/orders';
import { getOrderPlannedTime } from './orderTimes';

/** An order as the form holds it. A null from the service is kept, so that it goes back unchanged. */
export interface OrderEditModel {
  /** In minutes. */
  readonly arrivalTolerance: number;
  readonly contactName: string | null;
  readonly contactPhone: string | null;
  readonly description: string | null;
  /** A saved address, a found place, or the order's own destination fields. */
  readonly destinationAddress: MaybeLocation;
  /** ISO 8601; only its local day counts. */
  readonly executionDate: string;
  /** As typed: "14:30" or "2:30 PM". */
  readonly executionTime: string;
  readonly isExecutionTimeSet: boolean;
  readonly number: string | null;
  readonly objectId: string;
  /** Empty for a new order or a duplicate. */
  readonly orderId: string;
  readonly orderType: string | null;
}

export type OrderEditField = keyof OrderEditModel;

export const getNewOrderEditModel = (): OrderEditModel => ({
  arrivalTolerance: 0,
  contactName: '',
  contactPhone: '',
  description: '',
  destinationAddress: undefined,
  executionDate: toMoment().startOf('day').toISOString(),
  executionTime: '',
  isExecutionTimeSet: false,
  number: '',
  objectId: '',
  orderId: '',
  orderType: OrderTypes.ORDER_TYPE_SERVICE_ORDER,
});

const DESTINATION_FIELDS = [
  'addressId',
  'city',
  'countryCode',
  'federalState',
  'mapcode',
  'position',
  'street',
  'zip',
] as const;

function getOrderEditDestinationFromOrder(
  destination: OrderAddress | null | undefined,
  addresses: Records<Address>,
): MaybeLocation {
  const fields = DESTINATION_FIELDS.filter((field) => !isEmpty(destination?.[field]));
  if (fields.length === 0) return undefined;
  return (
    findRecord(addresses, destination?.addressId) ??
    Object.fromEntries(fields.map((field) => [field, destination?.[field]]))
  );
}

export function getOrderEditModelFromOrder(
  order: Order,
  addresses: Records<Address>,
): OrderEditModel {
  const { description = '', isExecutionTimeSet, number = '', orderType = '' } = order;
  const { name = '', phone = '' } = order.contact ?? {};
  const planned = toMoment(getOrderPlannedTime(order));
  const hasTime = Boolean(isExecutionTimeSet);
  return {
    arrivalTolerance: order.arrivalTolerance ?? 0,
    contactName: name,
    contactPhone: phone,
    description,
    destinationAddress: getOrderEditDestinationFromOrder(order.destinationAddress, addresses),
    executionDate: (planned.isValid() ? planned : toMoment()).toISOString(),
    executionTime: hasTime && planned.isValid() ? formatTime(planned.valueOf()) : '',
    isExecutionTimeSet: hasTime,
    number,
    objectId: order.objectId ?? '',
    orderId: order.orderId ?? '',
    orderType,
  };
}

/** A copy without a number, planned for the whole of today. */
export function getDuplicateOrder(model: OrderEditModel): OrderEditModel {
  const { executionDate, executionTime, isExecutionTimeSet, number, orderId, orderType } =
    getNewOrderEditModel();
  return {
    ...model,
    executionDate,
    executionTime,
    isExecutionTimeSet,
    number,
    orderId,
    orderType: model.orderType || orderType,
  };
}

/** Typing a time ends "all day", and choosing "all day" drops the time. */
export const changeOrderEditModel = (
  model: OrderEditModel,
  change: Partial<OrderEditModel>,
): OrderEditModel => ({
  ...model,
  ...change,
  ...(change.executionTime !== undefined && { isExecutionTimeSet: true }),
  ...(change.isExecutionTimeSet === false && { executionTime: '' }),
});
