import { buffers, eventChannel, type Task } from 'redux-saga';
import {
  actionChannel,
  all,
  call,
  cancel,
  delay,
  fork,
  put,
  race,
  type SagaGenerator,
  select,
  take,
  takeEvery,
  takeLatest,
} from 'typed-redux-saga';
import { matchAny } from '@/core/defineAction';
import { logger } from '@/core/logger';
import {
  APP_STATES,
  changeAppStateToActive,
  networkIsConnectedChanged,
  resetAppState,
  selectAppNetworkIsConnected,
  selectAppState,
  selectIsUserStateRehydrated,
  userStateIsRehydrated,
} from '@/core/state/app';
import {
  selectDidAskForInitialPermissions,
  toggleDidAskForInitialPermissions,
} from '@/core/state/settingsModule';
import type { AnyAction, State } from '@/core/types';
import { translate } from '@/intl/model/translate';
import {
  isPushPermitted,
  registerDevice,
  removeAllDeliveredNotifications,
  requestPushPermission,
  subscribeToPush,
  unregisterDevice,
} from '@/platform/push';
import {
  receiveAuthToken,
  selectAuthAccessToken,
  selectAuthIsSigningOut,
  selectUserStorageKey,
  startSigningOut,
} from '@/server/state/auth';
import { generalizeNotification } from '../model/notifications';
import {
  changeDeviceOwner,
  changeHasAskedSystem,
  receivePushNotification,
  refreshPushNotificationRegistration,
  selectDeviceOwner,
  selectHasAskedSystem,
} from '../state/pushNotificationDevice';
import {
  selectIsPushNotificationsAccepted,
  toggleIsPushNotificationsAccepted,
} from '../state/pushNotificationSettings';
import {
  changePushNotificationFailure,
  receivePushNotificationPermission,
  selectPushNotificationPermission,
} from '../state/pushNotificationStatus';
import { PushNotConfiguredError } from './lookups';
import {
  type Registration,
  registerToken,
  saveRegistration,
  unregisterToken,
} from './registration';
import { notificationRoutingSaga } from './routing';

/** Whatever has failed is tried again after these. */
const RETRY_ACTIONS = [changeAppStateToActive, networkIsConnectedChanged];

/** Without a connection to their push service, the systems may never respond. */
const SYSTEM_TIMEOUT = 30_000;

/** Calls the system's push service. Returns `undefined` on failure. */
function* callSystem<Result>(task: () => Promise<Result>): SagaGenerator<Result | undefined> {
  try {
    const { result } = yield* race({ result: call(task), timeout: delay(SYSTEM_TIMEOUT) });
    return result;
  } catch (error) {
    logger.warn('Push Notifications: The system reported an error', error);
    return undefined;
  }
}

function* readPermission() {
  yield* put(receivePushNotificationPermission((yield* callSystem(isPushPermitted)) ?? false));
}

function* tryToUnregister(token: string): SagaGenerator<boolean> {
  try {
    if (!(yield* select(selectAppNetworkIsConnected))) return false;
    yield* unregisterToken(token);
    return true;
  } catch (error) {
    logger.warn(error);
    return false;
  }
}

/**
 * Gives up the token and deletes its registration, which only its owner can do. The owner is
 * remembered until their notifications can no longer reach the device.
 */
function* releaseDevice() {
  const owner = yield* select(selectDeviceOwner);
  const isOwn = owner?.userKey === (yield* select(selectUserStorageKey));
  const { isDeleted, isTokenInvalid } = yield* all({
    isTokenInvalid: call(callSystem<boolean>, unregisterDevice),
    isDeleted: call(function* () {
      return owner && isOwn && (yield* tryToUnregister(owner.token));
    }),
  });
  if (!owner) return;
  if (isDeleted || (isTokenInvalid && !isOwn) || Date.parse(owner.validTo) < Date.now()) {
    yield* put(changeDeviceOwner(null));
  }
}

function selectHasOtherOwner(state: State): boolean {
  const owner = selectDeviceOwner(state);
  return owner !== null && owner.userKey !== selectUserStorageKey(state);
}

/** Registering any earlier would bring the previous user's notifications back to the device. */
function* awaitPreviousUser() {
  while (yield* select(selectHasOtherOwner)) {
    yield* releaseDevice();
    if (!(yield* select(selectHasOtherOwner))) return;
    yield* put(changePushNotificationFailure('previousUser'));
    yield* take(matchAny(...RETRY_ACTIONS));
  }
}

/** Follows the device token and the session's expiry, one update at a time. */
function* keepRegistered() {
  let registration: Registration | undefined;
  let registeredSession = '';

  function* update() {
    const token = yield* callSystem(registerDevice);
    yield* readPermission();
    if (!(yield* select(selectAppNetworkIsConnected))) return;
    if (!token) return yield* put(changePushNotificationFailure('unavailable'));
    const session = yield* select(selectAuthAccessToken);
    if (token !== registration?.token) registration = yield* registerToken(token);
    else if (session !== registeredSession) registration = yield* saveRegistration(registration);
    registeredSession = session;
    yield* put(changePushNotificationFailure(registration ? null : 'request'));
  }

  const changes = yield* actionChannel(
    matchAny(refreshPushNotificationRegistration, receiveAuthToken, ...RETRY_ACTIONS),
    buffers.sliding<AnyAction>(1),
  );
  try {
    while (true) {
      try {
        yield* update();
      } catch (error) {
        logger.warn(error);
        yield* put(
          changePushNotificationFailure(
            error instanceof PushNotConfiguredError ? 'unavailable' : 'request',
          ),
        );
      }
      yield* take(changes);
    }
  } finally {
    changes.close();
  }
}

function* forwardSystemEvents() {
  const events = eventChannel<AnyAction>(
    (emit) =>
      subscribeToPush({
        onNotification: (received) =>
          emit(receivePushNotification(generalizeNotification(received))),
        onTokenChange: () => emit(refreshPushNotificationRegistration()),
      }),
    // Holds the notification that launched the app.
    buffers.expanding<AnyAction>(),
  );
  try {
    while (true) yield* put(yield* take(events));
  } finally {
    events.close();
  }
}

/** Runs for as long as push is switched on. */
function* enablePushNotifications(isUserAction: boolean) {
  yield* awaitPreviousUser();
  yield* fork(notificationRoutingSaga);
  yield* fork(forwardSystemEvents);
  // After a refusal, Android would show its prompt once more.
  const canPrompt = isUserAction || !(yield* select(selectHasAskedSystem));
  yield* callSystem(() =>
    requestPushPermission(translate('cvl_settings_push_notifications_title'), canPrompt),
  );
  yield* put(changeHasAskedSystem(true));
  yield* keepRegistered();
}

function* clearTray() {
  yield* callSystem(removeAllDeliveredNotifications);
}

/** A sign-out step. */
export function* disablePushNotificationsSaga() {
  yield* all([call(clearTray), call(releaseDevice)]);
}

function* switchPushNotifications() {
  const changes = yield* actionChannel(
    matchAny(
      userStateIsRehydrated,
      toggleDidAskForInitialPermissions,
      toggleIsPushNotificationsAccepted,
      startSigningOut,
      resetAppState,
      ...RETRY_ACTIONS,
    ),
    buffers.expanding<AnyAction>(),
  );
  let enabled: Task | undefined;
  while (true) {
    const action = yield* take(changes);
    const state: State = yield* select();
    const isSigningOut = selectAuthIsSigningOut(state);
    const isSignedIn = selectAuthAccessToken(state) !== '';
    if (isSignedIn && !isSigningOut && !selectIsUserStateRehydrated(state)) continue;

    if (isSignedIn && !isSigningOut && selectIsPushNotificationsAccepted(state)) {
      const isUserAction = toggleIsPushNotificationsAccepted.match(action);
      if (isUserAction || selectDidAskForInitialPermissions(state)) {
        enabled ??= yield* fork(enablePushNotifications, isUserAction);
      }
      continue;
    }
    const wasEnabled = enabled !== undefined;
    if (enabled) {
      yield* cancel(enabled);
      yield* put(changePushNotificationFailure(null));
    }
    enabled = undefined;
    if (!isSigningOut && (wasEnabled || selectDeviceOwner(state))) yield* releaseDevice();
  }
}

export function* pushNotificationsSaga() {
  yield* fork(switchPushNotifications);
  yield* takeLatest(changeAppStateToActive.match, function* () {
    // The user may be coming back from the system settings.
    if ((yield* select(selectPushNotificationPermission)) !== null) yield* readPermission();
  });
  yield* takeEvery(matchAny(...RETRY_ACTIONS), function* () {
    // Android reports network changes in the background too, where nobody has seen the notifications.
    if ((yield* select(selectAppState)) === APP_STATES.BACKGROUND) return;
    const isSignedIn = (yield* select(selectAuthAccessToken)) !== '';
    if (isSignedIn && (yield* select(selectAppNetworkIsConnected))) yield* clearTray();
  });
}
