/*
 * Describes routes, tours of orders and the templates for both orders and tours. Tours and tour
 * templates build on the order and address schemas, and routes, tours and tour templates share one
 * schema for route parameters. A tour holds orders, while a tour template holds order templates,
 * whose fields are typed more loosely than those of an order.
 */
import * as v from 'valibot';
import { addressPropType } from './addresses';
import { OrderTypes, orderAddressPropType, orderContactPropType, orderPropType } from './orders';
import * as s from './schema';

/**
 * `avoid` and `hazmatClass` are lists, so several values can apply at once. The schedule fields
 * are independent of each other: nothing here demands a day or a time when `scheduleType` is
 * `DEPART_AT` or `ARRIVE_AT`, so code that uses them has to check.
 */
export const routeParametersPropType = s.record({
  avoid: s.listOf(v.picklist(['MOTORWAYS', 'TOLLROADS', 'FERRIES', 'UNPAVEDROADS', 'CARPOOLS'])),
  considerTraffic: s.boolean,
  hazmatClass: s.listOf(
    v.picklist([
      'USHAZMATCLASS1',
      'USHAZMATCLASS2',
      'USHAZMATCLASS3',
      'USHAZMATCLASS4',
      'USHAZMATCLASS5',
      'USHAZMATCLASS6',
      'USHAZMATCLASS7',
      'USHAZMATCLASS8',
      'USHAZMATCLASS9',
      'OTHERHAZMATEXPLOSIVE',
      'OTHERHAZMATHARMFULTOWATER',
      'OTHERHAZMATGENERAL',
    ]),
  ),
  objectId: s.id,
  scheduleDay: v.nullish(
    v.picklist(['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY', 'SUNDAY']),
  ),
  scheduleTime: s.text,
  scheduleType: v.nullish(v.picklist(['LEAVE_NOW', 'DEPART_AT', 'ARRIVE_AT'])),
  travelMode: v.nullish(v.picklist(['CAR', 'TRUCK'])),
  vehicleAxleWeight: s.number,
  vehicleHeight: s.number,
  vehicleLength: s.number,
  vehicleMaxSpeed: s.number,
  vehicleWeight: s.number,
  vehicleWidth: s.number,
});
export type RouteParameters = s.RecordOf<typeof routeParametersPropType>;

/**
 * Waypoints are declared only as objects, so their fields aren't described here and need checking
 * where they are read.
 */
export const routePropType = s.record({
  description: s.text,
  name: s.text,
  routeDistance: s.number,
  routeDuration: s.number,
  routeId: s.id,
  routeParameters: routeParametersPropType,
  type: s.text,
  waypoints: s.listOf(s.object),
});
export type Route = s.RecordOf<typeof routePropType>;

/**
 * Times and the work duration are plain text here, where an order uses `s.time` and `s.duration`,
 * so they need converting when an order is made from a template. `arrivalTolerance` is any number,
 * so 45 fits a template but isn't one of the values an order allows.
 */
export const orderTemplatePropType = s.record({
  arrivalTolerance: s.number,
  contact: orderContactPropType,
  description: s.text,
  destinationAddress: orderAddressPropType,
  estimatedWorkDuration: s.text,
  executionTime: s.text,
  lastModified: s.number,
  lastModifiedUserId: s.id,
  orderTemplateId: s.id,
  orderType: s.oneOf(OrderTypes),
  suggestedExecutionTime: s.text,
});
export type OrderTemplate = s.RecordOf<typeof orderTemplatePropType>;

export const orderTourPropType = s.record({
  isRoundTrip: s.boolean,
  lastModified: s.number,
  lastModifiedUserId: s.id,
  objectId: s.id,
  orderSchedulesId: s.id,
  orders: s.listOf(orderPropType),
  routeParameters: routeParametersPropType,
  startLocation: addressPropType,
  startTime: s.text,
});
export type OrderTour = s.RecordOf<typeof orderTourPropType>;

/**
 * Unlike a tour, a template requires a name, a start place and time, route parameters and
 * `isRoundTrip`. The order templates are optional and their count is a field of its own, so don't
 * take a missing list to mean that there are none.
 */
export const orderTourTemplatePropType = s.record({
  description: s.text,
  endLocation: addressPropType,
  isRoundTrip: s.required(s.boolean),
  lastModified: s.number,
  lastModifiedUserId: s.text,
  name: s.required(s.text),
  orderScheduleTemplateId: s.text,
  orderTemplates: s.listOf(orderTemplatePropType),
  orderTemplatesCount: s.number,
  routeParameters: s.required(routeParametersPropType),
  showUnproductiveTime: s.boolean,
  startLocation: s.required(addressPropType),
  startTime: s.required(s.text),
});
export type OrderTourTemplate = s.RecordOf<typeof orderTourTemplatePropType>;
