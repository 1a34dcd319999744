import { logger } from '@/core/logger';
import type { Screens, TestIds } from '@/navigation/model/screens';
import AuthMain from '@/signIn/screens/AuthMain';

/** Also preloads the map's sheets, without waiting for them, so that they open offline. */
async function loadMainMap() {
  const screen = await import('@/map/screens/MapMain');
  screen.loadOverlays().catch(logger.warn);
  return screen;
}

const loadPushCategory = () => import('@/push/screens/PushCategory');

/** Every screen, by family or route. Each module's stack is derived from this table. */
export const SCREENS: Screens = {
  // In the main bundle: the form has to appear even if the network drops right after the page loads.
  'auth/main': async () => ({ default: AuthMain }),
  'auth/about': () => import('@/signIn/screens/AuthAbout'),
  'lite/main': () => import('@/navigation/screens/LiteHint'),

  'map/main': loadMainMap,
  'map/search': () => import('@/map/screens/MapSearch'),

  'objects/main': () => import('@/objects/screens/ObjectsMain'),
  objectDetails: () => import('@/objectDetails/screens/ObjectsDetails'),
  objectFilter: () => import('@/objectFilter/screens/ObjectsFilter'),
  objectFilterGroups: () => import('@/objectFilter/screens/ObjectsFilterGroups'),
  objectPositionMap: () => import('@/map/screens/ObjectPositionMap'),

  'orders/main': () => import('@/orders/screens/OrdersMain'),
  'orders/filter/objects': () => import('@/orders/screens/OrdersFilterObjects'),
  orderDetails: () => import('@/orders/screens/OrdersDetails'),
  orderEdit: () => import('@/orders/screens/OrdersEdit'),
  orderEditDestination: () => import('@/orders/screens/OrdersEditDestination'),
  orderEditObjectId: () => import('@/orders/screens/OrdersEditObjectId'),
  orderFilter: () => import('@/orders/screens/OrdersFilter'),
  traceDetails: () => import('@/trips/screens/TraceDetails'),
  traceFilter: () => import('@/trips/screens/TraceFilter'),
  tripDetails: () => import('@/trips/screens/TripDetails'),
  tripFilter: () => import('@/trips/screens/TripsFilter'),
  standstillDetails: () => import('@/standstills/screens/StandstillDetails'),
  standstillFilter: () => import('@/standstills/screens/StandstillsFilter'),
  standstillFilterObjectGroups: () => import('@/standstills/screens/StandstillsFilterObjectGroups'),
  standstillFilterObjects: () => import('@/standstills/screens/StandstillsFilterObjects'),
  'addresses/main': () => import('@/addresses/screens/AddressesMain'),
  'addresses/details': () => import('@/addresses/screens/AddressesDetails'),
  'addresses/filter': () => import('@/addresses/screens/AddressesFilter'),
  addressFilterGroups: () => import('@/addresses/screens/AddressesFilterGroups'),
  addressEdit: () => import('@/addresses/screens/AddressesEdit'),
  addressEditColor: () => import('@/addresses/screens/AddressesEditColor'),
  addressEditCountryCode: () => import('@/addresses/screens/AddressesEditCountryCode'),
  addressEditGroups: () => import('@/addresses/screens/AddressesEditGroups'),
  addressEditPosition: () => import('@/addresses/screens/AddressesEditPosition'),
  'drivers/main': () => import('@/drivers/screens/DriversMain'),
  'drivers/details': () => import('@/drivers/screens/DriversDetails'),
  'drivers/filter': () => import('@/drivers/screens/DriversFilter'),
  'drivers/filter/groups': () => import('@/drivers/screens/DriversFilterGroups'),

  streetView: () => import('@/streetView/screens/StreetView'),

  'messages/main': () => import('@/messages/screens/MessagesMain'),
  'messages/create': () => import('@/messages/screens/MessagesCreate'),
  'messages/filter': () => import('@/messages/screens/MessagesFilter'),
  'messages/filter/objects': () => import('@/messages/screens/MessagesFilterObjects'),
  conversation: () => import('@/messages/screens/MessagesDetails'),

  'notifications/main': () => import('@/notifications/screens/NotificationsMain'),
  'notifications/filter/objects': () =>
    import('@/notifications/screens/NotificationsFilterObjects'),
  notificationDetails: () => import('@/notifications/screens/NotificationsDetails'),
  notificationFilter: () => import('@/notifications/screens/NotificationsFilter'),

  'more/main': () => import('@/settings/screens/MoreMain'),
  'more/about': () => import('@/settings/screens/MoreAbout'),
  'more/copyright': () => import('@/settings/screens/MoreCopyright'),
  'more/debug': () => import('@/settings/screens/MoreDebug'),

  'settings/main': () => import('@/settings/screens/SettingsMain'),
  'settings/appearance': () => import('@/settings/screens/SettingsAppearance'),
  'settings/general': () => import('@/settings/screens/SettingsGeneral'),
  'settings/map': () => import('@/settings/screens/SettingsMap'),
  'settings/messages': () => import('@/settings/screens/SettingsMessages'),
  'settings/pushnotifications': () => import('@/push/screens/PushSettings'),
  'settings/pushnotifications/areas': loadPushCategory,
  'settings/pushnotifications/assets': loadPushCategory,
  'settings/pushnotifications/filter': () => import('@/push/screens/PushFilter'),
  'settings/pushnotifications/general': loadPushCategory,
  'settings/pushnotifications/messages': loadPushCategory,
  'settings/pushnotifications/orders': loadPushCategory,
  'settings/pushnotifications/rdt': loadPushCategory,
  'settings/pushnotifications/tpms': loadPushCategory,
};

/** The test ID of a screen's frame. By route, because it differs within a family. */
export const SCREEN_TEST_IDS: TestIds = {
  'addresses/edit': 'addresses-edit-screen',
  'addresses/orderedit': 'addresses-order-edit-screen',
  'addresses/orderedit/destination': 'addresses-order-edit-destination-screen',
  'addresses/orderedit/objectid': 'addresses-order-edit-assignment-screen',
  'auth/about': 'cannot-login-screen',
  'auth/main': 'login-screen',
  'map/address/edit': 'map-address-edit-screen',
  'map/address/streetview': 'map-address-street-view-screen',
  'map/details/map/streetview': 'map-details-street-view-screen',
  'map/details/messages': 'map-details-messages-screen',
  'map/details/notificationfilter': 'map-details-notification-filter-screen',
  'map/details/notificationmap': 'map-details-notification-map-screen',
  'map/details/notificationmap/streetview': 'map-details-notification-map-street-view-screen',
  'map/details/ordermap': 'order-screen-details',
  'map/details/ordermap/streetview': 'map-details-order-map-street-view-screen',
  'map/details/ordersfilter': 'order-screen-filter',
  'map/details/position/map': 'map-details-position-map-screen',
  'map/details/trace': 'map-details-trace-screen',
  'map/details/trace/filter': 'map-details-trace-filter-screen',
  'map/details/tripmap': 'map-details-trip-map-screen',
  'map/details/tripsfilter': 'map-details-trips-filter-screen',
  'map/filter': 'map-filter-screen',
  'map/filter/groups': 'map-filter-groups-screen',
  'map/location/streetview': 'map-details-street-view-screen',
  'map/main': 'map-main-screen',
  'map/orderedit': 'order-screen-edit',
  'map/orderedit/destination': 'order-screen-edit-destination',
  'map/orderedit/objectid': 'map-order-edit-assignment-screen',
  'map/pointonmap/streetview': 'map-point-on-map-street-view-screen',
  'map/search': 'map-search-screen',
  'messages/main': 'messages-main-screen',
  'more/main': 'more-main-screen',
  'objects/main': 'vehicles-main-screen',
  'orders/details': 'order-screen-details',
  'orders/edit': 'order-screen-edit',
  'orders/edit/destination': 'order-screen-edit-destination',
  'orders/filter': 'order-screen-filter',
  'orders/main': 'orders-main-screen',
};
