/*
 * Describes orders, the states they pass through and the messages that report those states. The
 * state lists group states by what can be done with an order, so code asks whether a list includes
 * the order's `currentState` instead of naming states itself. The lists overlap, and a new state
 * joins none of them until it is added by hand. The contact, address and order schemas are reused
 * for tours and templates.
 */
import * as v from 'valibot';
import type { ValueOf } from '@/core/types';
import { addressPropType } from './addresses';
import {
  locationDescriptionPropType,
  positionDescriptionPropType,
  positionPropType,
} from './basics';
import * as s from './schema';

/** Deliveries use `DELIVERY_START` where services and pickups use `..._BEGIN`. */
export const OrderStates = {
  ORDER_STATE_ACCEPTED: 'ACCEPTED',
  ORDER_STATE_CANCELLED: 'CANCELLED',
  ORDER_STATE_COMPLETED: 'COMPLETED',
  ORDER_STATE_DELIVERY_ARRIVAL: 'DELIVERY_ARRIVAL',
  ORDER_STATE_DELIVERY_COMPLETED: 'DELIVERY_COMPLETED',
  ORDER_STATE_DELIVERY_DEPARTED: 'DELIVERY_DEPARTED',
  ORDER_STATE_DELIVERY_START: 'DELIVERY_START',
  ORDER_STATE_DELIVERY_STARTED: 'DELIVERY_STARTED',
  ORDER_STATE_DISCARDED: 'DISCARDED',
  ORDER_STATE_PICKUP_ARRIVAL: 'PICKUP_ARRIVAL',
  ORDER_STATE_PICKUP_BEGIN: 'PICKUP_BEGIN',
  ORDER_STATE_PICKUP_COMPLETED: 'PICKUP_COMPLETED',
  ORDER_STATE_PICKUP_DEPARTED: 'PICKUP_DEPARTED',
  ORDER_STATE_PICKUP_STARTED: 'PICKUP_STARTED',
  ORDER_STATE_READ: 'READ',
  ORDER_STATE_RECEIVED: 'RECEIVED',
  ORDER_STATE_REJECTED: 'REJECTED',
  ORDER_STATE_RESUMED: 'RESUMED',
  ORDER_STATE_SENT: 'SENT',
  ORDER_STATE_SERVICE_ARRIVAL: 'SERVICE_ARRIVAL',
  ORDER_STATE_SERVICE_BEGIN: 'SERVICE_BEGIN',
  ORDER_STATE_SERVICE_COMPLETED: 'SERVICE_COMPLETED',
  ORDER_STATE_SERVICE_DEPARTED: 'SERVICE_DEPARTED',
  ORDER_STATE_SERVICE_STARTED: 'SERVICE_STARTED',
  ORDER_STATE_SUSPENDED: 'SUSPENDED',
  ORDER_STATE_UNSENT: 'UNSENT',
} as const;
/**
 * The union holds the values, such as `ACCEPTED`, and not the keys with their `ORDER_STATE_`
 * prefix, so data is compared with the short form.
 */
export type OrderStates = ValueOf<typeof OrderStates>;

/**
 * The annotation `readonly OrderStates[]` is wider than the entries on purpose of use: `includes`
 * then takes any order state, whereas a tuple made with `as const` would accept only its own
 * members as an argument.
 */
export const NEGATIVE_ORDER_STATES: readonly OrderStates[] = [
  OrderStates.ORDER_STATE_CANCELLED,
  OrderStates.ORDER_STATE_REJECTED,
  OrderStates.ORDER_STATE_DISCARDED,
];
/** States in which the driver is working on the order. */
export const ACTIVE_ORDER_STATES: readonly OrderStates[] = [
  OrderStates.ORDER_STATE_SERVICE_STARTED,
  OrderStates.ORDER_STATE_SERVICE_ARRIVAL,
  OrderStates.ORDER_STATE_SERVICE_BEGIN,
  OrderStates.ORDER_STATE_PICKUP_STARTED,
  OrderStates.ORDER_STATE_PICKUP_ARRIVAL,
  OrderStates.ORDER_STATE_PICKUP_BEGIN,
  OrderStates.ORDER_STATE_DELIVERY_STARTED,
  OrderStates.ORDER_STATE_DELIVERY_ARRIVAL,
  OrderStates.ORDER_STATE_DELIVERY_START,
];
/** States in which an order can be deleted. */
export const DELETABLE_ORDER: readonly OrderStates[] = [
  OrderStates.ORDER_STATE_UNSENT,
  OrderStates.ORDER_STATE_PICKUP_COMPLETED,
  OrderStates.ORDER_STATE_SERVICE_COMPLETED,
  OrderStates.ORDER_STATE_DELIVERY_COMPLETED,
  OrderStates.ORDER_STATE_COMPLETED,
  OrderStates.ORDER_STATE_CANCELLED,
  OrderStates.ORDER_STATE_REJECTED,
  OrderStates.ORDER_STATE_DISCARDED,
];
/**
 * Cancelled and rejected orders are listed next to unsent ones, so they can be sent again.
 * `DISCARDED` is a negative state too but isn't in this list.
 */
export const SENDABLE_ORDER: readonly OrderStates[] = [
  OrderStates.ORDER_STATE_UNSENT,
  OrderStates.ORDER_STATE_CANCELLED,
  OrderStates.ORDER_STATE_REJECTED,
];
/**
 * Works by exclusion, unlike the lists above: a state that is absent counts as cancellable.
 * `SERVICE_STARTED`, for example, isn't listed, so an order in that state can be cancelled. A new
 * state that must not be cancelled has to be added here.
 */
export const NOT_CANCELABLE_ORDER: readonly OrderStates[] = [
  OrderStates.ORDER_STATE_UNSENT,
  OrderStates.ORDER_STATE_CANCELLED,
  OrderStates.ORDER_STATE_REJECTED,
  OrderStates.ORDER_STATE_COMPLETED,
];

export const OrderTypes = {
  ORDER_TYPE_DELIVERY_ORDER: 'DELIVERY_ORDER',
  ORDER_TYPE_PICKUP_ORDER: 'PICKUP_ORDER',
  ORDER_TYPE_SERVICE_ORDER: 'SERVICE_ORDER',
} as const;
export type OrderTypes = ValueOf<typeof OrderTypes>;

/** Allowed deviations from the planned arrival time, in minutes. */
export const OrderArrivalTolerances = [0, 15, 30, 60, 120] as const;
/**
 * Resolves to the union `0 | 15 | 30 | 60 | 120`. This depends on `as const` above; without it the
 * type would be plain `number`.
 */
export type OrderArrivalTolerance = (typeof OrderArrivalTolerances)[number];

export const OrderRelationTypes = { BEFORE: 'BEFORE', AFTER: 'AFTER' } as const;
export type OrderRelationTypes = ValueOf<typeof OrderRelationTypes>;

/**
 * None of the fields is required, so a contact may have a name and no way to reach the person.
 */
export const orderContactPropType = s.record({ email: s.text, name: s.text, phone: s.text });
export type OrderContact = s.RecordOf<typeof orderContactPropType>;

/**
 * Holds the parts of the address itself next to an optional `addressId`, so an order can have a
 * destination that refers to no stored address.
 */
export const orderAddressPropType = s.record({
  addressId: s.id,
  city: s.text,
  countryCode: s.text,
  federalState: s.text,
  locationDescription: locationDescriptionPropType,
  mapcode: s.text,
  position: positionPropType,
  positionDescription: positionDescriptionPropType,
  street: s.text,
  zip: s.text,
});
export type OrderAddress = s.RecordOf<typeof orderAddressPropType>;

/**
 * The target order is required but the relation type isn't, so a reader has to handle a relation
 * that says neither `BEFORE` nor `AFTER`.
 */
export const orderRelationPropType = s.record({
  orderRelationType: s.oneOf(OrderRelationTypes),
  targetOrderId: s.required(s.id),
});
export type OrderRelation = s.RecordOf<typeof orderRelationPropType>;

/**
 * `arrivalTolerance` must match an entry of the tolerance list exactly if it is set: 30 passes,
 * while 45 and the string `'30'` fail. `executionDateTime` is required even when
 * `isExecutionTimeSet` is false, so check that flag before presenting the time of day as chosen.
 * `orderId` and `currentState` are optional, so an order may lack both, and a lookup in the state
 * lists needs a case for a missing state.
 */
export const orderPropType = s.record({
  arrivalTolerance: v.nullish(v.picklist(OrderArrivalTolerances)),
  contact: orderContactPropType,
  currentState: s.oneOf(OrderStates),
  description: s.text,
  destinationAddress: orderAddressPropType,
  estimatedTimeOfArrival: s.time,
  estimatedWorkDuration: s.duration,
  executionDateTime: s.required(s.time),
  isExecutionTimeSet: s.required(s.boolean),
  lastModifiedTime: s.time,
  number: s.text,
  objectId: s.id,
  orderId: s.id,
  orderRelations: s.listOf(orderRelationPropType),
  orderType: s.oneOf(OrderTypes),
  suggestedExecutionTime: s.time,
  timeOfArrival: s.time,
});
export type Order = s.RecordOf<typeof orderPropType>;

/**
 * Combines a full address with two descriptions, each of them optional, so display code needs a
 * fallback from one to the next.
 */
export const orderMessageLocationPropType = s.record({
  address: addressPropType,
  locationDescription: locationDescriptionPropType,
  positionDescription: positionDescriptionPropType,
});
export type OrderMessageLocation = s.RecordOf<typeof orderMessageLocationPropType>;

/**
 * Links a message to the order state it reports, using the same states as `currentState`. There is
 * no order id in the record, so the caller has to keep track of which order a message belongs to.
 * The content of `message` is declared only as an object, so check its fields before use.
 */
export const orderMessagePropType = s.record({
  location: orderMessageLocationPropType,
  message: s.object,
  messageTime: s.time,
  orderMessageId: s.id,
  orderState: s.oneOf(OrderStates),
});
export type OrderMessage = s.RecordOf<typeof orderMessagePropType>;
