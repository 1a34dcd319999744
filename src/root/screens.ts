import type { Screens, TestIds } from '@/navigation/model/screens';
import AuthMain from '@/signIn/screens/AuthMain';

/** Every screen, by family or route. Each module's stack is derived from this table. */
export const SCREENS: Screens = {
  // In the main bundle: the form has to appear even if the network drops right after the page loads.
  'auth/main': async () => ({ default: AuthMain }),
  'auth/about': () => import('@/signIn/screens/AuthAbout'),
  'lite/main': () => import('@/navigation/screens/LiteHint'),

  'map/main': () => import('@/map/screens/MapMain'),
  'map/search': () => import('@/map/screens/MapSearch'),

  'objects/main': () => import('@/objects/screens/ObjectsMain'),
  objectDetails: () => import('@/objectDetails/screens/ObjectsDetails'),
  objectFilter: () => import('@/objects/screens/ObjectsFilter'),
  objectFilterGroups: () => import('@/objects/screens/ObjectsFilterGroups'),
  objectPositionMap: () => import('@/map/screens/ObjectPositionMap'),

  'orders/main': () => import('@/orders/screens/OrdersMain'),
  'orders/filter/objects': () => import('@/orders/screens/OrdersFilterObjects'),
  orderDetails: () => import('@/orders/screens/OrdersDetails'),
  orderFilter: () => import('@/orders/screens/OrdersFilter'),
  traceDetails: () => import('@/trips/screens/TraceDetails'),
  traceFilter: () => import('@/trips/screens/TraceFilter'),
  tripDetails: () => import('@/trips/screens/TripDetails'),
  tripFilter: () => import('@/trips/screens/TripsFilter'),

  streetView: () => import('@/streetView/screens/StreetView'),

  'more/main': () => import('@/settings/screens/MoreMain'),
  'more/about': () => import('@/settings/screens/MoreAbout'),
  'more/copyright': () => import('@/settings/screens/MoreCopyright'),
  'more/debug': () => import('@/settings/screens/MoreDebug'),

  'settings/main': () => import('@/settings/screens/SettingsMain'),
  'settings/appearance': () => import('@/settings/screens/SettingsAppearance'),
  'settings/general': () => import('@/settings/screens/SettingsGeneral'),
  'settings/map': () => import('@/settings/screens/SettingsMap'),
  'settings/messages': () => import('@/settings/screens/SettingsMessages'),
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
