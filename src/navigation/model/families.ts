import { getModuleNameFromRouteName, type RouteName } from './names';

/**
 * Screens that several modules share, with their routes. A row holds at most one route per module.
 * A family that needs more has several rows, named `family.variant`; they share one screen and one
 * parameter type.
 */
export const FAMILIES = {
  addressEdit: ['addresses/edit', 'map/address/edit'],
  addressEditColor: ['addresses/edit/color', 'map/address/edit/color'],
  addressEditCountryCode: ['addresses/edit/countrycode', 'map/address/edit/countrycode'],
  addressEditGroups: ['addresses/edit/groups', 'map/address/edit/groups'],
  addressEditPosition: ['addresses/edit/position', 'map/address/edit/position'],
  addressFilterGroups: ['addresses/filter/groups', 'map/filter/addressgroups'],

  conversation: ['map/details/messages', 'messages/details'],

  notificationDetails: [
    'map/details/notificationmap',
    'notifications/details',
    'objects/details/notificationmap',
  ],
  notificationFilter: [
    'map/details/notificationfilter',
    'notifications/filter',
    'objects/details/notificationfilter',
  ],

  objectDetails: ['objects/details'],
  objectFilter: ['map/filter', 'objects/filter'],
  objectFilterGroups: ['map/filter/groups', 'objects/filter/groups'],
  objectPositionMap: [
    'addresses/positionmap',
    'drivers/positionmap',
    'map/details/position/map',
    'objects/details/position/map',
    'orders/details/position/map',
  ],

  orderDetails: [
    'map/details/ordermap',
    'messages/order/details',
    'notifications/order/details',
    'objects/details/ordermap',
    'orders/details',
  ],
  orderEdit: [
    'addresses/orderedit',
    'map/orderedit',
    'messages/order/orderedit',
    'notifications/order/orderedit',
    'objects/orderedit',
    'orders/edit',
  ],
  orderEditDestination: [
    'addresses/orderedit/destination',
    'map/orderedit/destination',
    'messages/order/orderedit/destination',
    'notifications/order/orderedit/destination',
    'objects/orderedit/destination',
    'orders/edit/destination',
  ],
  orderEditObjectId: [
    'addresses/orderedit/objectid',
    'map/orderedit/objectid',
    'messages/order/orderedit/objectid',
    'notifications/order/orderedit/objectid',
    'objects/orderedit/objectid',
    'orders/edit/objectid',
  ],
  orderFilter: ['map/details/ordersfilter', 'objects/details/ordersfilter', 'orders/filter'],

  standstillDetails: ['addresses/standstill/details', 'map/standstill/details'],
  standstillFilter: ['addresses/standstill/filter', 'map/standstill/filter'],
  standstillFilterObjectGroups: ['addresses/standstill/filter/objectgroups'],
  standstillFilterObjects: ['addresses/standstill/filter/objects', 'map/standstill/filter/objects'],

  'streetView.address': ['addresses/streetview', 'map/address/streetview'],
  'streetView.location': ['map/location/streetview'],
  'streetView.notification': ['map/details/notificationmap/streetview'],
  'streetView.object': [
    'drivers/streetview',
    'map/details/map/streetview',
    'notifications/streetview',
    'objects/details/streetview',
    'orders/details/object/streetview',
  ],
  'streetView.order': [
    'map/details/ordermap/streetview',
    'messages/order/details/ordermap/streetview',
    'notifications/order/details/ordermap/streetview',
    'objects/details/ordermap/streetview',
    'orders/details/streetview',
  ],
  'streetView.pointOnMap': ['map/pointonmap/streetview'],
  'streetView.standstill': [
    'addresses/standstill/details/streetview',
    'map/standstill/details/streetview',
  ],

  traceDetails: ['map/details/trace', 'objects/details/trace'],
  traceFilter: ['map/details/trace/filter', 'objects/details/trace/filter'],
  tripDetails: ['map/details/tripmap', 'objects/details/tripmap'],
  tripFilter: ['map/details/tripsfilter', 'objects/details/tripsfilter'],
} as const satisfies Record<string, readonly RouteName[]>;

export type Family = keyof typeof FAMILIES;
export type FamilyRoute<Name extends Family = Family> = (typeof FAMILIES)[Name][number];

export const isFamily = (name: string): name is Family => Object.hasOwn(FAMILIES, name);

/** `undefined` if the family has no route in that module. */
export function getFamilyRoute<Name extends Family>(
  family: Name,
  moduleName: string,
): FamilyRoute<Name> | undefined {
  const routes: readonly FamilyRoute<Name>[] = FAMILIES[family];
  return routes.find((route) => getModuleNameFromRouteName(route) === moduleName);
}
