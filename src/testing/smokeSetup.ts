// Replaces the rest of the native side, so that the whole app runs under Jest.
import 'react-native-gesture-handler/jestSetup';
import '@shopify/flash-list/jestSetup';

// Expo's fetch and React Native's WebSocket are native modules; Node's reach the demo service.
// The preset's `performance.now` is a mock that would record each of React's many calls.
const node = process.getBuiltinModule('node:vm').runInThisContext('globalThis');
for (const name of ['AbortController', 'fetch', 'FormData', 'performance', 'WebSocket']) {
  Object.defineProperty(globalThis, name, {
    configurable: true,
    value: node[name],
    writable: true,
  });
}

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
);
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('expo-sqlite', () => require('./mocks/expoSqlite'));
jest.mock('expo-secure-store', () => {
  const secrets = new Map<string, string>();
  return {
    deleteItemAsync: async (key: string) => secrets.delete(key),
    getItemAsync: async (key: string) => secrets.get(key) ?? null,
    setItemAsync: async (key: string, secret: string) => secrets.set(key, secret),
  };
});
