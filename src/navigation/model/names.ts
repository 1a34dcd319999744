import type { ValueOf } from '@/core/types';

/** The top-level areas of the app. These names are stored, sent to the analytics and never change. */
export const NAVIGATOR_MODULE_NAMES = {
  ADDRESSES_MODULE: 'addresses',
  APP_MODULE: 'app',
  AUTH_MODULE: 'auth',
  DRIVERS_MODULE: 'drivers',
  LITE_MODULE: 'lite',
  MAP_MODULE: 'map',
  MESSAGES_MODULE: 'messages',
  MORE_MODULE: 'more',
  NOTIFICATIONS_MODULE: 'notifications',
  OBJECTS_MODULE: 'objects',
  ORDERS_MODULE: 'orders',
  SETTINGS_MODULE: 'settings',
} as const;
export type ModuleName = ValueOf<typeof NAVIGATOR_MODULE_NAMES>;

export const NAVIGATOR_ROUTE_SEPARATOR = '/';
export const NAVIGATOR_MAIN_ROUTE_SUFFIX = '/main';

/** The name of each screen: its module, a slash and a path. */
export const NAVIGATOR_ROUTE_NAMES = {
  ADDRESSES_SCREEN_DETAILS: 'addresses/details',
  ADDRESSES_SCREEN_EDIT: 'addresses/edit',
  ADDRESSES_SCREEN_EDIT_COLOR: 'addresses/edit/color',
  ADDRESSES_SCREEN_EDIT_COUNTRY_CODE: 'addresses/edit/countrycode',
  ADDRESSES_SCREEN_EDIT_GROUPS: 'addresses/edit/groups',
  ADDRESSES_SCREEN_EDIT_POSITION: 'addresses/edit/position',
  ADDRESSES_SCREEN_FILTER: 'addresses/filter',
  ADDRESSES_SCREEN_FILTER_GROUPS: 'addresses/filter/groups',
  ADDRESSES_SCREEN_MAIN: 'addresses/main',
  ADDRESSES_SCREEN_ORDER_EDIT: 'addresses/orderedit',
  ADDRESSES_SCREEN_ORDER_EDIT_DESTINATION: 'addresses/orderedit/destination',
  ADDRESSES_SCREEN_ORDER_EDIT_OBJECT_ID: 'addresses/orderedit/objectid',
  ADDRESSES_SCREEN_POSITION_MAP: 'addresses/positionmap',
  ADDRESSES_SCREEN_STANDSTILLS_DETAILS: 'addresses/standstill/details',
  ADDRESSES_SCREEN_STANDSTILLS_DETAILS_STREET_VIEW: 'addresses/standstill/details/streetview',
  ADDRESSES_SCREEN_STANDSTILLS_FILTER: 'addresses/standstill/filter',
  ADDRESSES_SCREEN_STANDSTILLS_FILTER_OBJECTS: 'addresses/standstill/filter/objects',
  ADDRESSES_SCREEN_STANDSTILLS_FILTER_OBJECT_GROUPS: 'addresses/standstill/filter/objectgroups',
  ADDRESSES_SCREEN_STREET_VIEW: 'addresses/streetview',
  AUTH_SCREEN_ABOUT: 'auth/about',
  AUTH_SCREEN_MAIN: 'auth/main',
  DRIVERS_SCREEN_DETAILS: 'drivers/details',
  DRIVERS_SCREEN_FILTER: 'drivers/filter',
  DRIVERS_SCREEN_FILTER_GROUPS: 'drivers/filter/groups',
  DRIVERS_SCREEN_MAIN: 'drivers/main',
  DRIVERS_SCREEN_POSITION_MAP: 'drivers/positionmap',
  DRIVERS_SCREEN_STREET_VIEW: 'drivers/streetview',
  LITE_SCREEN_MAIN: 'lite/main',
  MAP_SCREEN_ADDRESS_EDIT: 'map/address/edit',
  MAP_SCREEN_ADDRESS_EDIT_COLOR: 'map/address/edit/color',
  MAP_SCREEN_ADDRESS_EDIT_COUNTRY_CODE: 'map/address/edit/countrycode',
  MAP_SCREEN_ADDRESS_EDIT_GROUPS: 'map/address/edit/groups',
  MAP_SCREEN_ADDRESS_EDIT_POSITION: 'map/address/edit/position',
  MAP_SCREEN_ADDRESS_STREET_VIEW: 'map/address/streetview',
  MAP_SCREEN_DETAILS_MESSAGES: 'map/details/messages',
  MAP_SCREEN_DETAILS_NOTIFICATION_FILTER: 'map/details/notificationfilter',
  MAP_SCREEN_DETAILS_NOTIFICATION_MAP: 'map/details/notificationmap',
  MAP_SCREEN_DETAILS_NOTIFICATION_MAP_STREET_VIEW: 'map/details/notificationmap/streetview',
  MAP_SCREEN_DETAILS_ORDERS_FILTER: 'map/details/ordersfilter',
  MAP_SCREEN_DETAILS_ORDER_MAP: 'map/details/ordermap',
  MAP_SCREEN_DETAILS_ORDER_MAP_STREET_VIEW: 'map/details/ordermap/streetview',
  MAP_SCREEN_DETAILS_POSITION_MAP: 'map/details/position/map',
  MAP_SCREEN_DETAILS_STREET_VIEW: 'map/details/map/streetview',
  MAP_SCREEN_DETAILS_TRACE: 'map/details/trace',
  MAP_SCREEN_DETAILS_TRACE_FILTER: 'map/details/trace/filter',
  MAP_SCREEN_DETAILS_TRIPS_FILTER: 'map/details/tripsfilter',
  MAP_SCREEN_DETAILS_TRIP_MAP: 'map/details/tripmap',
  MAP_SCREEN_FILTER: 'map/filter',
  MAP_SCREEN_FILTER_ADDRESS_GROUPS: 'map/filter/addressgroups',
  MAP_SCREEN_FILTER_GROUPS: 'map/filter/groups',
  MAP_SCREEN_LOCATION_STREET_VIEW: 'map/location/streetview',
  MAP_SCREEN_MAIN: 'map/main',
  MAP_SCREEN_ORDER_EDIT: 'map/orderedit',
  MAP_SCREEN_ORDER_EDIT_DESTINATION: 'map/orderedit/destination',
  MAP_SCREEN_ORDER_EDIT_OBJECT_ID: 'map/orderedit/objectid',
  MAP_SCREEN_POINT_ON_MAP_STREET_VIEW: 'map/pointonmap/streetview',
  MAP_SCREEN_SEARCH: 'map/search',
  MAP_SCREEN_STANDSTILLS_DETAILS: 'map/standstill/details',
  MAP_SCREEN_STANDSTILLS_DETAILS_STREET_VIEW: 'map/standstill/details/streetview',
  MAP_SCREEN_STANDSTILLS_FILTER: 'map/standstill/filter',
  MAP_SCREEN_STANDSTILLS_FILTER_OBJECTS: 'map/standstill/filter/objects',
  MAP_SCREEN_TRIPS_FILTER: 'map/details/tripsfilter',
  MESSAGES_SCREEN_CREATE: 'messages/create',
  MESSAGES_SCREEN_DETAILS: 'messages/details',
  MESSAGES_SCREEN_FILTER: 'messages/filter',
  MESSAGES_SCREEN_FILTER_OBJECTS: 'messages/filter/objects',
  MESSAGES_SCREEN_MAIN: 'messages/main',
  MESSAGES_SCREEN_ORDER_DETAILS: 'messages/order/details',
  MESSAGES_SCREEN_ORDER_DETAILS_MAP_STREET_VIEW: 'messages/order/details/ordermap/streetview',
  MESSAGES_SCREEN_ORDER_EDIT: 'messages/order/orderedit',
  MESSAGES_SCREEN_ORDER_EDIT_DESTINATION: 'messages/order/orderedit/destination',
  MESSAGES_SCREEN_ORDER_EDIT_OBJECT_ID: 'messages/order/orderedit/objectid',
  MORE_SCREEN_ABOUT: 'more/about',
  MORE_SCREEN_COPYRIGHT: 'more/copyright',
  MORE_SCREEN_DEBUG: 'more/debug',
  MORE_SCREEN_MAIN: 'more/main',
  NOTIFICATIONS_SCREEN_DETAILS: 'notifications/details',
  NOTIFICATIONS_SCREEN_FILTER: 'notifications/filter',
  NOTIFICATIONS_SCREEN_FILTER_OBJECTS: 'notifications/filter/objects',
  NOTIFICATIONS_SCREEN_MAIN: 'notifications/main',
  NOTIFICATIONS_SCREEN_ORDER_DETAILS: 'notifications/order/details',
  NOTIFICATIONS_SCREEN_ORDER_DETAILS_MAP_STREET_VIEW:
    'notifications/order/details/ordermap/streetview',
  NOTIFICATIONS_SCREEN_ORDER_EDIT: 'notifications/order/orderedit',
  NOTIFICATIONS_SCREEN_ORDER_EDIT_DESTINATION: 'notifications/order/orderedit/destination',
  NOTIFICATIONS_SCREEN_ORDER_EDIT_OBJECT_ID: 'notifications/order/orderedit/objectid',
  NOTIFICATIONS_SCREEN_STREET_VIEW: 'notifications/streetview',
  OBJECTS_SCREEN_DETAILS: 'objects/details',
  OBJECTS_SCREEN_DETAILS_NOTIFICATION_FILTER: 'objects/details/notificationfilter',
  OBJECTS_SCREEN_DETAILS_NOTIFICATION_MAP: 'objects/details/notificationmap',
  OBJECTS_SCREEN_DETAILS_ORDERS_FILTER: 'objects/details/ordersfilter',
  OBJECTS_SCREEN_DETAILS_ORDER_MAP: 'objects/details/ordermap',
  OBJECTS_SCREEN_DETAILS_ORDER_MAP_STREET_VIEW: 'objects/details/ordermap/streetview',
  OBJECTS_SCREEN_DETAILS_POSITION_MAP: 'objects/details/position/map',
  OBJECTS_SCREEN_DETAILS_STREET_VIEW: 'objects/details/streetview',
  OBJECTS_SCREEN_DETAILS_TRACE: 'objects/details/trace',
  OBJECTS_SCREEN_DETAILS_TRACE_FILTER: 'objects/details/trace/filter',
  OBJECTS_SCREEN_DETAILS_TRIPS_FILTER: 'objects/details/tripsfilter',
  OBJECTS_SCREEN_DETAILS_TRIP_MAP: 'objects/details/tripmap',
  OBJECTS_SCREEN_FILTER: 'objects/filter',
  OBJECTS_SCREEN_FILTER_GROUPS: 'objects/filter/groups',
  OBJECTS_SCREEN_MAIN: 'objects/main',
  OBJECTS_SCREEN_ORDER_EDIT: 'objects/orderedit',
  OBJECTS_SCREEN_ORDER_EDIT_DESTINATION: 'objects/orderedit/destination',
  OBJECTS_SCREEN_ORDER_EDIT_OBJECT_ID: 'objects/orderedit/objectid',
  ORDERS_SCREEN_DETAILS: 'orders/details',
  ORDERS_SCREEN_DETAILS_OBJECT_STREET_VIEW: 'orders/details/object/streetview',
  ORDERS_SCREEN_DETAILS_POSITION_MAP: 'orders/details/position/map',
  ORDERS_SCREEN_DETAILS_STREET_VIEW: 'orders/details/streetview',
  ORDERS_SCREEN_EDIT: 'orders/edit',
  ORDERS_SCREEN_EDIT_DESTINATION: 'orders/edit/destination',
  ORDERS_SCREEN_EDIT_OBJECT_ID: 'orders/edit/objectid',
  ORDERS_SCREEN_FILTER: 'orders/filter',
  ORDERS_SCREEN_FILTER_OBJECTS: 'orders/filter/objects',
  ORDERS_SCREEN_MAIN: 'orders/main',
  SETTINGS_SCREEN_APPEARANCE: 'settings/appearance',
  SETTINGS_SCREEN_GENERAL: 'settings/general',
  SETTINGS_SCREEN_MAIN: 'settings/main',
  SETTINGS_SCREEN_MAP: 'settings/map',
  SETTINGS_SCREEN_MESSAGES: 'settings/messages',
  SETTINGS_SCREEN_PUSH_NOTIFICATIONS: 'settings/pushnotifications',
  SETTINGS_SCREEN_PUSH_NOTIFICATIONS_AREAS: 'settings/pushnotifications/areas',
  SETTINGS_SCREEN_PUSH_NOTIFICATIONS_ASSETS: 'settings/pushnotifications/assets',
  SETTINGS_SCREEN_PUSH_NOTIFICATIONS_FILTER: 'settings/pushnotifications/filter',
  SETTINGS_SCREEN_PUSH_NOTIFICATIONS_GENERAL: 'settings/pushnotifications/general',
  SETTINGS_SCREEN_PUSH_NOTIFICATIONS_MESSAGES: 'settings/pushnotifications/messages',
  SETTINGS_SCREEN_PUSH_NOTIFICATIONS_ORDERS: 'settings/pushnotifications/orders',
  SETTINGS_SCREEN_PUSH_NOTIFICATIONS_RDT: 'settings/pushnotifications/rdt',
  SETTINGS_SCREEN_PUSH_NOTIFICATIONS_TPMS: 'settings/pushnotifications/tpms',
} as const;
export type RouteName = ValueOf<typeof NAVIGATOR_ROUTE_NAMES>;

const moduleNames = new Set<unknown>(Object.values(NAVIGATOR_MODULE_NAMES));
const routeNames = new Set<unknown>(Object.values(NAVIGATOR_ROUTE_NAMES));

export const isValidModuleName = (name: unknown): name is ModuleName => moduleNames.has(name);
export const isValidRouteName = (name: unknown): name is RouteName => routeNames.has(name);

/** The area to which a route belongs. */
export const getModuleNameFromRouteName = (routeName: string): string =>
  routeName.split(NAVIGATOR_ROUTE_SEPARATOR)[0] || routeName;

export const getMainRouteName = (moduleName: string): string =>
  moduleName + NAVIGATOR_MAIN_ROUTE_SUFFIX;

/** The module whose main screen the route is; any other name stays as it is. */
export const getModuleNameFromMainRoute = (routeName: string): string =>
  routeName.endsWith(NAVIGATOR_MAIN_ROUTE_SUFFIX)
    ? getModuleNameFromRouteName(routeName)
    : routeName;
