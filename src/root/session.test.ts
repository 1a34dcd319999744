import { changeAppNetworkIsConnected, selectIsUserStateRehydrated } from '@/core/state/app';
import type { State } from '@/core/types';
import { PERMISSION_RESULTS, PERMISSIONS } from '@/platform/permissionNames';
import { isPermissionGranted } from '@/platform/permissions';
import {
  requestAuthorization,
  revokeAuthorization,
  selectAuthAccessToken,
} from '@/server/state/auth';
import { receiveAndroidPermissions } from '@/settings/state/androidPermission';
import { bootstrap } from '@/sync/state/bootstrap';
import { createResponse, createTokenAnswer } from '@/testing/testService';
import { type AppStore, configureStore } from './store';

const mockBlobs = new Map<string, string>();
const mockSecrets = new Map<string, string>();
/** Reads wait for it: the device can be slow. */
let mockReading: Promise<void> = Promise.resolve();

jest.mock('@/platform/storage', () => ({
  loadState: async (key = 'store') => {
    const blob = mockBlobs.get(key);
    if (key !== 'store') await mockReading;
    return blob && JSON.parse(blob);
  },
  removeState: async (key: string) => void mockBlobs.delete(key),
  saveState: async (value: State, key = 'store') => void mockBlobs.set(key, JSON.stringify(value)),
}));
jest.mock('@/platform/secureStore', () => ({
  getSecret: async (key: string) => mockSecrets.get(key),
  removeSecret: async (key: string) => void mockSecrets.delete(key),
  setSecret: async (key: string, secret: string) => void mockSecrets.set(key, secret),
}));
jest.mock('@/platform/permissions');
jest.mock('socket.io-client', () => ({
  io: () => ({ close: jest.fn(), emit: jest.fn(), on: jest.fn() }),
}));

/** The service: every user gets his own tokens; the lists never change. */
const service = jest.fn(async (url: string, { body }: RequestInit) => {
  if (!url.endsWith('/token')) return new Response(null, { status: 304 });
  const userName = /username=(\w+)%40acct/.exec(String(body))?.[1] ?? '';
  return createResponse({ body: createTokenAnswer(userName, 1) });
});

let store: AppStore;
const settle = (milliseconds = 20_000) => jest.advanceTimersByTimeAsync(milliseconds);
const getDrivers = () => (store.getState().drivers as { data: object }).data;

async function signIn(userName: string) {
  store.dispatch(requestAuthorization({ accountName: 'acct', password: 'geheim', userName }));
  await settle(100);
}

/** Lets reads wait until the result is called. */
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

test('a user stays signed in over a restart, and his tokens lie in the secure store only', async () => {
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

test('what the device kept never replaces what the service has answered since', async () => {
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

test('what is being asked for is still awaited when the saved records are back', async () => {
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

test('a new start asks only for what has changed since the last one', async () => {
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

test('who lost his tokens is signed out, and his records are not shown to the next user', async () => {
  await signIn('anna');
  receiveDrivers('1');
  await settle();
  store.stop();
  mockSecrets.clear();
  await start();
  await signIn('bert');
  expect(selectIsUserStateRehydrated(store.getState())).toBe(true);
  expect(getDrivers()).toEqual({});
});

test('who has answered a question of the system is not asked again at the next start', async () => {
  await signIn('anna');
  store.dispatch(
    receiveAndroidPermissions({ [PERMISSIONS.ACCESS_FINE_LOCATION]: PERMISSION_RESULTS.DENIED }),
  );
  await settle();
  store.stop();
  const read = holdReading();
  await start();
  store.dispatch(bootstrap());
  read();
  await settle();
  expect(isPermissionGranted).not.toHaveBeenCalled();
});

test('the next user gets nothing of the one before, even if that one left while his data was loading', async () => {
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
