// Mocks for every test, for libraries whose native side is missing under Jest.
// A test's own `jest.mock` overrides them.

const mockGranted = { canAskAgain: true, expires: 'never', granted: true, status: 'granted' };
const mockSubscribe = () => ({ remove: jest.fn() });

jest.mock('react-native-maps', () => require('./mocks/reactNativeMaps'));

jest.mock('react-native-webview', () => ({ WebView: require('react-native').View }));

jest.mock('expo-location', () => {
  const position = { coords: { accuracy: 10, latitude: 52.5, longitude: 13.4 }, timestamp: 0 };
  return {
    ...jest.requireActual('expo-location'),
    getCurrentPositionAsync: jest.fn(async () => position),
    getForegroundPermissionsAsync: jest.fn(async () => mockGranted),
    getLastKnownPositionAsync: jest.fn(async () => position),
    hasServicesEnabledAsync: jest.fn(async () => true),
    requestForegroundPermissionsAsync: jest.fn(async () => mockGranted),
    watchPositionAsync: jest.fn(async () => mockSubscribe()),
  };
});

jest.mock('expo-notifications', () => ({
  // Only the enums: on Android the package's entry point needs native modules to load.
  ...require('expo-notifications/build/NotificationChannelManager.types'),
  ...require('expo-notifications/build/NotificationPermissions.types'),
  ...require('expo-notifications/build/Notifications.types'),
  DEFAULT_ACTION_IDENTIFIER: 'expo.modules.notifications.actions.DEFAULT',
  addNotificationReceivedListener: jest.fn(mockSubscribe),
  addNotificationResponseReceivedListener: jest.fn(mockSubscribe),
  addPushTokenListener: jest.fn(mockSubscribe),
  clearLastNotificationResponse: jest.fn(),
  dismissAllNotificationsAsync: jest.fn(async () => {}),
  getDevicePushTokenAsync: jest.fn(async () => ({
    data: 'push-token',
    type: require('react-native').Platform.OS,
  })),
  getLastNotificationResponse: jest.fn(() => null),
  getPermissionsAsync: jest.fn(async () => mockGranted),
  requestPermissionsAsync: jest.fn(async () => mockGranted),
  setBadgeCountAsync: jest.fn(async () => true),
  setNotificationChannelAsync: jest.fn(async () => null),
  setNotificationHandler: jest.fn(),
  unregisterForNotificationsAsync: jest.fn(async () => {}),
}));
