import * as Notifications from 'expo-notifications';
import { combineSlices } from '@/core/defineSlice';
import {
  appEnteredBackground,
  appSlice,
  changeAppStateToActive,
  networkIsConnectedChanged,
  resetAppState,
  userStateIsRehydrated,
} from '@/core/state/app';
import {
  settingsModuleSlice,
  toggleDidAskForInitialPermissions,
} from '@/core/state/settingsModule';
import type { AnyAction } from '@/core/types';
import { isIos } from '@/platform/device';
import { apiSlice } from '@/server/state/api';
import { authSlice, receiveAuthToken, revokeAuthorization } from '@/server/state/auth';
import { createPushService } from '@/testing/testPush';
import { createAccessToken, createTestStore } from '@/testing/testService';
import {
  changeHasAskedSystem,
  pushNotificationDeviceSlice,
  pushNotificationDeviceTokenSlice,
  receivePushNotification,
  receivePushNotificationDeviceToken,
  refreshPushNotificationRegistration,
} from '../state/pushNotificationDevice';
import {
  pushNotificationSettingsSlice,
  toggleIsPushNotificationsAccepted as togglePush,
} from '../state/pushNotificationSettings';
import {
  pushNotificationStatusSlice,
  selectIsPushAvailable,
  selectPushNotificationFailure,
} from '../state/pushNotificationStatus';
import { disablePushNotificationsSaga, pushNotificationsSaga } from './pushNotifications';

jest.mock('@/platform/device', () => ({
  ...jest.requireActual('@/platform/device'),
  isIos: jest.fn(),
}));

const system = jest.mocked(Notifications);
const VALID_TO = '2027-02-01T00:00:00.000Z';
const BODY = {
  pushNotificationAppConfigId: 'ANDROID_FCM-PRODUCTION',
  token: 'push-token',
  validTo: VALID_TO,
};

const reduce = combineSlices([
  apiSlice,
  appSlice,
  authSlice,
  pushNotificationDeviceSlice,
  pushNotificationDeviceTokenSlice,
  pushNotificationSettingsSlice,
  pushNotificationStatusSlice,
  settingsModuleSlice,
]);

const signIn = (username: string, edition = 1, validTo = VALID_TO) =>
  receiveAuthToken({
    accessToken: createAccessToken(username, edition),
    accessTokenExpirationDate: '',
    refreshToken: 'refresh',
    refreshTokenExpirationDate: validTo,
    serviceProperties: { accountname: 'acct', username },
  });

function setUp(registeredTokens: string[] = [], restored: AnyAction[] = []) {
  const service = createPushService({
    pushNotificationRegistrations: registeredTokens.map((token) => ({
      ...BODY,
      pushNotificationRegistrationId: token,
      token,
    })),
  });
  const { actions, run, store } = createTestStore([disablePushNotificationsSaga]);
  store.replaceReducer((state = {}, action) => {
    const { api, app, auth, pushNotificationDevice } = state;
    return reduce(
      resetAppState.match(action) ? { api, app, auth, pushNotificationDevice } : state,
      action,
    );
  });
  for (const action of [signIn('anna'), ...restored, userStateIsRehydrated()])
    store.dispatch(action);
  run(pushNotificationsSaga);
  const play = async (...steps: AnyAction[]) => {
    for (const action of steps) store.dispatch(action);
    await jest.advanceTimersByTimeAsync(6000);
  };
  const getMethods = () => service.writes.map(([method]) => method);
  return { actions, getMethods, play, service, store };
}

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2027-01-01') });
  jest.mocked(isIos).mockReturnValue(false);
  system.unregisterForNotificationsAsync.mockResolvedValue();
  system.getDevicePushTokenAsync.mockResolvedValue({ data: 'push-token', type: 'android' });
});

test.each([
  [[], [['POST', BODY]]],
  [['push-token', 'other-device'], [['PATCH', 'push-token', BODY]]],
  [['old'], [['PATCH', 'old', BODY]]],
  [
    ['old', 'push-token'],
    [
      ['PATCH', 'push-token', BODY],
      ['DELETE', 'old'],
    ],
  ],
])(
  'with the tokens %j registered, switching on leaves one registration',
  async (tokens, writes) => {
    const { play, service } = setUp(tokens);
    await play(receivePushNotificationDeviceToken('old'), togglePush());
    expect(service.writes).toEqual(writes);
  },
);

test('the registration follows a token refresh and a new device token, but not every resume', async () => {
  const { play, service } = setUp();
  const validTo = '2027-03-01T00:00:00.000Z';
  await play(togglePush());
  await play(changeAppStateToActive());
  await play(signIn('anna', 2, validTo));
  system.getDevicePushTokenAsync.mockResolvedValue({ data: 'next', type: 'android' });
  system.addPushTokenListener.mock.lastCall?.[0]({ data: 'next', type: 'android' });
  await play();
  expect(service.writes.slice(1)).toEqual([
    ['PATCH', 'new0', { ...BODY, validTo }],
    ['PATCH', 'new0', { ...BODY, token: 'next', validTo }],
  ]);
  expect(system.requestPermissionsAsync).toHaveBeenCalledTimes(1);
});

test('a restored choice takes effect only once the first dialog is confirmed', async () => {
  const { getMethods, play } = setUp([], [togglePush()]);
  await play(userStateIsRehydrated());
  expect(getMethods()).toEqual([]);
  await play(toggleDidAskForInitialPermissions());
  expect(getMethods()).toEqual(['POST']);
});

test('the system’s prompt is not repeated at the next start, but when push is switched on again', async () => {
  const restored = [togglePush(), toggleDidAskForInitialPermissions(), changeHasAskedSystem(true)];
  const { play } = setUp([], restored);
  await play(userStateIsRehydrated());
  expect(system.getDevicePushTokenAsync).toHaveBeenCalled();
  expect(system.requestPermissionsAsync).not.toHaveBeenCalled();
  await play(togglePush());
  await play(togglePush());
  expect(system.requestPermissionsAsync).toHaveBeenCalledTimes(1);
});

test.each(['credentials', 'app configuration'])(
  'without %s push is unavailable',
  async (missing) => {
    const { play, service, store } = setUp();
    if (missing === 'credentials') system.getDevicePushTokenAsync.mockRejectedValue(new Error());
    else service.records.pushNotificationAppConfigs = [];
    await play(togglePush());
    expect(service.writes).toEqual([]);
    expect(selectIsPushAvailable(store.getState())).toBe(false);
  },
);

test('a refused registration is reported until a retry succeeds', async () => {
  const { play, service, store } = setUp();
  service.writeFault = 'refused';
  await play(togglePush());
  expect(selectPushNotificationFailure(store.getState())).toBe('request');
  service.writeFault = undefined;
  await play(refreshPushNotificationRegistration());
  expect(selectPushNotificationFailure(store.getState())).toBeNull();
  expect(service.records.pushNotificationRegistrations).toHaveLength(1);
});

test('switching on and off without a network takes effect on reconnecting', async () => {
  const { getMethods, play } = setUp();
  for (const methods of [['POST'], ['POST', 'DELETE']]) {
    await play(networkIsConnectedChanged(false), togglePush());
    await play(networkIsConnectedChanged(true));
    expect(getMethods()).toEqual(methods);
  }
});

test('the tray is cleared on resume, but not by reconnecting in the background', async () => {
  const { play } = setUp();
  system.dismissAllNotificationsAsync.mockClear();
  await play(appEnteredBackground(), networkIsConnectedChanged(true));
  expect(system.dismissAllNotificationsAsync).not.toHaveBeenCalled();
  await play(changeAppStateToActive());
  expect(system.dismissAllNotificationsAsync).toHaveBeenCalled();
});

test.each([150, 350, 1000])(
  'signing out %i ms after switching on leaves no registration',
  async (time) => {
    const { play, service, store } = setUp();
    store.dispatch(togglePush());
    await jest.advanceTimersByTimeAsync(time);
    await play(revokeAuthorization());
    expect(service.records.pushNotificationRegistrations).toEqual([]);
    expect(system.unregisterForNotificationsAsync).toHaveBeenCalled();
    expect(system.dismissAllNotificationsAsync).toHaveBeenCalled();
  },
);

test('signing out deletes the registration even if it could not be looked up', async () => {
  const { play, service } = setUp();
  await play(togglePush());
  service.records.pushNotificationAppConfigs = [];
  await play(revokeAuthorization());
  expect(service.records.pushNotificationRegistrations).toEqual([]);
});

test.each([
  [
    'Android has deleted the token',
    false,
    () => system.unregisterForNotificationsAsync.mockResolvedValue(),
  ],
  ['the registration has expired on iOS', true, () => jest.setSystemTime(new Date('2027-02-02'))],
])(
  'after an offline sign-out the next user is registered only once %s',
  async (_, onIos, release) => {
    const { getMethods, play, service, store } = setUp();
    jest.mocked(isIos).mockReturnValue(onIos);
    await play(togglePush());
    if (!onIos) system.unregisterForNotificationsAsync.mockRejectedValue(new Error('Offline'));
    await play(networkIsConnectedChanged(false), revokeAuthorization());
    service.records.pushNotificationRegistrations = [];
    system.getDevicePushTokenAsync.mockClear();

    await play(networkIsConnectedChanged(true), signIn('boris'), togglePush());
    expect(system.getDevicePushTokenAsync).not.toHaveBeenCalled();
    expect(selectPushNotificationFailure(store.getState())).toBe('previousUser');

    release();
    await play(changeAppStateToActive());
    expect(getMethods()).toEqual(['POST', 'POST']);
    expect(selectIsPushAvailable(store.getState())).toBe(true);
  },
);

test('the tap that launched the app on iOS is reported with its ids and without its text', async () => {
  const { actions, play } = setUp();
  const payload = {
    aps: { alert: 'Private' },
    'rovanta.orderId': 'r1',
    'rovanta.topicValue': 'ORDER_STATUS',
  };
  (system.getLastNotificationResponse as jest.Mock).mockReturnValueOnce({
    actionIdentifier: Notifications.DEFAULT_ACTION_IDENTIFIER,
    notification: {
      request: { content: { data: null }, identifier: 'n1', trigger: { payload, type: 'push' } },
    },
  });
  await play(togglePush());
  expect(actions.filter(receivePushNotification.match)).toMatchObject([
    {
      notification: { isTapped: true, notificationId: 'n1', orderId: 'r1', topic: 'ORDER_STATUS' },
    },
  ]);
  expect(JSON.stringify(actions)).not.toContain('Private');
});
