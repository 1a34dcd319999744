import { unregisterForNotificationsAsync } from 'expo-notifications';
import { receiveControlFlags } from '@/account/state/controlFlags';
import {
  changeAppNetworkIsConnected,
  changeAppStateToBackGround,
  selectIsUserStateRehydrated,
} from '@/core/state/app';
import type { State } from '@/core/types';
import { driversResource } from '@/drivers/state/drivers';
import { objectImagesResource } from '@/objects/state/objectImages';
import { forgetDebugLogs } from '@/platform/debugLog';
import { PERMISSION_RESULTS, PERMISSIONS } from '@/platform/permissionNames';
import { isPermissionGranted } from '@/platform/permissions';
import {
  changeKeycloak,
  requestAuthorization,
  resetAuthorization,
  revokeAuthorization,
  selectAuthAccessToken,
  startSigningOut,
} from '@/server/state/auth';
import { receiveAndroidPermissions } from '@/settings/state/androidPermission';
import { bootstrap } from '@/sync/state/bootstrap';
import { createResponse, createTokenResponse } from '@/testing/testService';
import { type AppStore, configureStore } from './store';

const mockBlobs = new Map<string, string>();
const mockSecrets = new Map<string, string>();
/** Keys whose next read fails. */
const mockFailing = new Set<string>();
/** Reads of user data wait for this, to simulate a slow device. */
let mockReading: Promise<void> = Promise.resolve();

function mockRead(entries: Map<string, string>, key: string) {
  if (mockFailing.delete(key)) throw new Error('Storage is locked');
  return entries.get(key);
}

jest.mock('@/platform/objectDatabase', () => ({
  objectDatabaseAdapter: {
    isSupported: async () => true,
    getItem: async (key: string) => {
      const blob = mockRead(mockBlobs, key);
      if (key !== 'store') await mockReading;
      return blob && JSON.parse(blob);
    },
    removeItem: async (key: string) => void mockBlobs.delete(key),
    setItem: async (key: string, value: State) => void mockBlobs.set(key, JSON.stringify(value)),
  },
}));
jest.mock('@/platform/keyValueStore', () => ({
  keyValueStoreAdapter: { getItem: async () => undefined, removeItem: async () => undefined },
}));
jest.mock('@/platform/secureStore', () => ({
  getSecret: async (key: string) => mockRead(mockSecrets, key),
  removeSecret: async (key: string) => void mockSecrets.delete(key),
  setSecret: async (key: string, secret: string) => void mockSecrets.set(key, secret),
}));
jest.mock('@/platform/debugLog');
jest.mock('@/platform/permissions');
jest.mock('socket.io-client', () => ({
  io: () => ({ close: jest.fn(), emit: jest.fn(), off: jest.fn(), on: jest.fn() }),
}));

/** Issues tokens for any user and responds 304 to everything else. */
const service = jest.fn(async (url: string, { body }: RequestInit) => {
  if (!url.endsWith('/token')) return new Response(null, { status: 304 });
  const userName = /username=(\w+)%40acct/.exec(String(body))?.[1] ?? '';
  return createResponse({ body: createTokenResponse(userName, 1) });
});

let store: AppStore;
const settle = (milliseconds = 20_000) => jest.advanceTimersByTimeAsync(milliseconds);
const getDrivers = () => (store.getState().drivers as { data: object }).data;

async function signIn(userName: string) {
  store.dispatch(requestAuthorization({ accountName: 'acct', password: 'geheim', userName }));
  await settle(100);
}

/** Blocks reads until the returned function is called. */
function holdReading(): () => void {
  let read = () => {};
  mockReading = new Promise((resolve) => {
    read = resolve;
  });
  return read;
}

async function start() {
  store = await configureStore();
  store.dispatch(changeAppNetworkIsConnected(true));
  await settle(100);
}

beforeEach(async () => {
  jest.useFakeTimers();
  global.fetch = service as unknown as typeof fetch;
  mockBlobs.clear();
  mockSecrets.clear();
  mockReading = Promise.resolve();
  await start();
});
afterEach(() => store.stop());

const receiveDrivers = (driverId: string) =>
  store.dispatch({ type: 'drivers/FETCH_RECEIVE', body: [{ driverId }], lastFetched: Date.now() });

test('a session survives a restart, with its tokens in the secure store only', async () => {
  await signIn('anna');
  receiveDrivers('1');
  await settle();
  store.stop();
  await start();
  expect(selectAuthAccessToken(store.getState())).toBe(mockSecrets.get('accessToken'));
  expect(getDrivers()).toEqual({ '1': { driverId: '1' } });
  const plain = [...mockBlobs.values()].join();
  for (const secret of ['geheim', ...mockSecrets.values()]) expect(plain).not.toContain(secret);
});

test('cached data never replaces a fresher response', async () => {
  await signIn('anna');
  receiveDrivers('old');
  await settle();
  store.stop();
  const read = holdReading();
  await start();
  receiveDrivers('new');
  read();
  await settle();
  expect(selectIsUserStateRehydrated(store.getState())).toBe(true);
  expect(getDrivers()).toEqual({ new: { driverId: 'new' } });
});

test('a request in progress stays in progress when the cache is restored', async () => {
  await signIn('anna');
  receiveDrivers('1');
  await settle();
  store.stop();
  const read = holdReading();
  await start();
  service.mockReturnValueOnce(new Promise(() => undefined));
  store.dispatch({ type: 'drivers/FETCH_REQUEST' });
  read();
  await settle(100);
  expect(getDrivers()).toEqual({ '1': { driverId: '1' } });
  expect(store.getState()).toHaveProperty('drivers.fetchState', 'fetching');
});

test('requests after a restart send the cached ETag', async () => {
  await signIn('anna');
  service.mockResolvedValueOnce(createResponse({ body: { userId: '1' }, headers: { etag: 'a' } }));
  store.dispatch({ type: 'me/FETCH_REQUEST' });
  await settle();
  store.stop();
  const read = holdReading();
  await start();
  store.dispatch(bootstrap());
  read();
  await settle(100);
  const request = service.mock.calls.findLast(([url]) => url.endsWith('/me'));
  expect(new Headers(request?.[1].headers).get('if-none-match')).toBe('a');
});

test('a sign-out leaves no tokens and no records, in the store or on the device', async () => {
  await signIn('anna');
  receiveDrivers('1');
  await settle();
  store.dispatch(revokeAuthorization());
  await settle();
  expect(getDrivers()).toEqual({});
  expect(mockSecrets.size).toBe(0);
  expect([...mockBlobs.keys()].sort()).toEqual(['anna@acct#user-state', 'store']);
});

test('a sign-out takes effect even if the app is closed before it ends', async () => {
  await signIn('anna');
  receiveDrivers('1');
  await settle();
  jest.mocked(unregisterForNotificationsAsync).mockReturnValueOnce(new Promise(() => undefined));
  store.dispatch(revokeAuthorization());
  await settle(1000);
  store.stop();
  expect(mockBlobs.has('anna@acct#rest-data')).toBe(false);
  await start();
  expect(selectAuthAccessToken(store.getState())).toBe('');
});

test('records that the service refuses after a change of permissions are deleted', async () => {
  const receivePermissions = (...controlFlags: string[]) =>
    store.dispatch(receiveControlFlags({ controlFlags }, null, null, 'key'));
  const refuse = jest.fn(async (_url: string) => new Response(null, { status: 403 }));
  await signIn('anna');
  receiveDrivers('1');
  receivePermissions('drivers', 'viewDriver');
  await settle();
  expect(mockBlobs.get('anna@acct#rest-data')).toContain('driverId');

  global.fetch = refuse as unknown as typeof fetch;
  receivePermissions('drivers');
  await settle();
  expect(getDrivers()).toEqual({});
  expect(mockBlobs.get('anna@acct#rest-data')).not.toContain('driverId');
  const countRequests = (route = '/drivers') =>
    refuse.mock.calls.filter(([url]) => url.includes(route)).length;
  expect(countRequests('/controlFlags')).toBe(0);
  refuse.mockClear();
  receivePermissions('drivers', 'viewDriver');
  await settle();
  expect(countRequests()).toBe(1);

  // A restart reads the permissions, and so the records, anew.
  store.stop();
  await start();
  refuse.mockClear();
  store.dispatch({ type: 'drivers/FETCH_SCHEDULE' });
  await settle();
  expect(countRequests()).toBe(1);
});

test.each([
  ['missing', () => mockSecrets.clear()],
  ['unreadable', () => mockFailing.add('accessToken')],
])(
  '%s tokens sign the user out, and none of their records remain for the next',
  async (_, fail) => {
    await signIn('anna');
    receiveDrivers('1');
    await settle();
    store.stop();
    fail();
    await start();
    await signIn('bert');
    expect(selectIsUserStateRehydrated(store.getState())).toBe(true);
    expect(getDrivers()).toEqual({});
    expect(mockBlobs.has('anna@acct#rest-data')).toBe(false);
  },
);

test('a refused permission prompt is not shown again, even after a start that was cut short', async () => {
  await signIn('anna');
  store.dispatch(
    receiveAndroidPermissions({ [PERMISSIONS.ACCESS_FINE_LOCATION]: PERMISSION_RESULTS.DENIED }),
  );
  await settle();
  store.stop();
  const read = holdReading();
  await start();
  store.dispatch(changeAppStateToBackGround());
  await settle();
  store.stop();
  await start();
  store.dispatch(bootstrap());
  read();
  await settle();
  expect(isPermissionGranted).not.toHaveBeenCalled();
});

test('the next user gets nothing from a user who signed out while their cache was loading', async () => {
  await signIn('anna');
  receiveDrivers('1');
  await settle();
  store.stop();
  const read = holdReading();
  await start();
  store.dispatch(revokeAuthorization());
  await signIn('bert');
  read();
  await settle();
  expect(selectIsUserStateRehydrated(store.getState())).toBe(true);
  expect(getDrivers()).toEqual({});
  expect([...mockBlobs.keys()].some((key) => key.startsWith('anna'))).toBe(false);
});

test('records are not cached again during a slow sign-out', async () => {
  await signIn('anna');
  await settle();
  store.dispatch(startSigningOut());
  receiveDrivers('1');
  await settle();
  expect(mockBlobs.has('anna@acct#rest-data')).toBe(false);
});

test.each(['store', 'accessToken', 'refreshToken', 'anna@acct#user-state', 'anna@acct#rest-data'])(
  'a failed read of "%s" loses nothing',
  async (key) => {
    await signIn('anna');
    receiveDrivers('1');
    const denied = { [PERMISSIONS.ACCESS_FINE_LOCATION]: PERMISSION_RESULTS.DENIED };
    store.dispatch(receiveAndroidPermissions(denied));
    await settle();
    store.stop();

    mockFailing.add(key);
    await start();
    // The sign-in screen dispatches these when it opens.
    if (!selectAuthAccessToken(store.getState())) store.dispatch(resetAuthorization());
    store.dispatch(changeKeycloak(true));
    await settle();
    store.stop();

    await start();
    expect(selectAuthAccessToken(store.getState())).not.toBe('');
    expect(getDrivers()).toEqual({ '1': { driverId: '1' } });
    expect(store.getState()).toHaveProperty('androidPermission.data', denied);
  },
);

test("a sign-in after a failed read does not mix two users' sessions", async () => {
  await signIn('anna');
  receiveDrivers('1');
  await settle();
  store.stop();
  mockFailing.add('store');
  await start();
  await signIn('bert');
  receiveDrivers('2');
  await settle();
  store.stop();

  await start();
  expect(selectAuthAccessToken(store.getState())).toBe('');
  expect([...mockBlobs.keys()].filter((key) => key.endsWith('#rest-data'))).toEqual([]);
});

test('settings and the debug log survive a sign-out and are deleted when another user signs in', async () => {
  for (const userName of ['anna', 'anna', 'bert']) {
    expect(forgetDebugLogs).not.toHaveBeenCalled();
    await signIn(userName);
    store.dispatch(revokeAuthorization());
    await settle();
  }
  expect(forgetDebugLogs).toHaveBeenCalledTimes(1);
  expect([...mockBlobs.keys()].sort()).toEqual(['bert@acct#user-state', 'store']);
});

test.each([driversResource, objectImagesResource])(
  'a new session of the same user does not wait for what the last one was reading: $name',
  async ({ refresh, request, selectData }) => {
    const list = { body: [{ driverId: '1', imageId: 1 }], headers: { etag: 'a' } };
    await signIn('anna');
    service.mockResolvedValueOnce(createResponse(list));
    store.dispatch(request());
    await settle(100);
    let respond: (response: Response) => void = () => undefined;
    service.mockReturnValueOnce(new Promise((resolve) => (respond = resolve)));
    store.dispatch(refresh());
    store.dispatch(revokeAuthorization());
    await settle(100);
    await signIn('anna');
    service.mockResolvedValueOnce(createResponse(list));
    store.dispatch(request());
    await settle(100);
    respond(new Response(null, { status: 304 }));
    await settle();
    expect(Object.keys(selectData(store.getState()))).toEqual(['1']);
  },
);
