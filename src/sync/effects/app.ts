import { put, select, takeLatest } from 'typed-redux-saga';
import { logger } from '@/core/logger';
import { isValidNumber } from '@/core/numbers';
import { isEqual } from '@/core/records';
import {
  CHANGE_APP_NETWORK_IS_CONNECTED,
  CHANGE_APP_NETWORK_IS_CONNECTED_SAGA,
  CHANGE_APP_NETWORK_TYPE,
  CHANGE_APP_NETWORK_TYPE_SAGA,
  CHANGE_APP_STATE_TO_ACTIVE,
  CHANGE_APP_STATE_TO_BACKGROUND,
  CHANGE_APP_STATE_TO_BACKGROUND_SAGA,
  CHANGE_VIEW_SIZE,
  CHANGE_VIEW_SIZE_SAGA,
  type changeViewSize,
  saveCommonState,
  saveUserState,
  selectAppNetworkIsConnected,
  selectAppNetworkType,
  selectAppViewSize,
  startPollSchedule,
  stopPollSchedule,
} from '@/core/state/app';
import { isValidString } from '@/core/strings';
import type { AnyAction } from '@/core/types';
import { selectAuthAccessToken } from '@/server/state/auth';
import { refreshPush, stopPush } from '../state/liveChannel';
import { refreshLoadedResources } from './refresh';

/** What is asked for again when the app comes back, if it was loaded before. */
const REFRESHED_RESOURCES = [
  'activeCouplings',
  'addresses',
  'addressGroupAddresses',
  'addressGroups',
  'controlFlags',
  'driverGroupDrivers',
  'driverGroups',
  'driverKpis',
  'drivers',
  'electricVehicleStates',
  'me',
  'objectAvailabilities',
  'objectEventsCount',
  'objectEvents',
  'objectGroupObjects',
  'objectGroups',
  'objects',
  'rdt',
  'rovantaUsers',
  'settings',
  'textMessages',
];

/**
 * Brings everything up to date. Without a network or a user there is nothing to wait for: the
 * network's return starts this again, and a sign-in loads everything itself.
 */
export function* refreshAppSaga() {
  const isConnected = yield* select(selectAppNetworkIsConnected);
  const isSignedIn = isValidString(yield* select(selectAuthAccessToken));
  if (!isConnected || !isSignedIn) {
    yield* put(stopPush());
    yield* put(stopPollSchedule());
    logger.warn(
      'Fetch: Could not start refresh because there is no network connection or accessToken.',
    );
    return;
  }
  logger.log('Fetch: Starting refresh for all store data.');
  yield* put(refreshPush());
  yield* refreshLoadedResources(REFRESHED_RESOURCES);
  yield* put(startPollSchedule());
}

export function* changeAppStateToBackGroundSaga() {
  yield* put(saveUserState());
  yield* put(saveCommonState());
  yield* put(stopPollSchedule());
  yield* put({ type: CHANGE_APP_STATE_TO_BACKGROUND });
}

/** The device reports its state again and again; only what really changed reaches the slice. */
export function* changeViewSizeSaga({ viewSize }: ReturnType<typeof changeViewSize>) {
  const isValid = isValidNumber(viewSize?.height) && isValidNumber(viewSize.width);
  if (isValid && !isEqual(viewSize, yield* select(selectAppViewSize))) {
    yield* put({ type: CHANGE_VIEW_SIZE, viewSize });
  }
}

export function* changeAppNetworkTypeSaga(action: AnyAction) {
  const { networkType } = action;
  if (isValidString(networkType) && networkType !== (yield* select(selectAppNetworkType))) {
    yield* put({ ...action, type: CHANGE_APP_NETWORK_TYPE });
  }
}

export function* changeAppNetworkIsConnectedSaga(action: AnyAction) {
  const { networkIsConnected } = action;
  const isConnected = yield* select(selectAppNetworkIsConnected);
  if (typeof networkIsConnected === 'boolean' && networkIsConnected !== isConnected) {
    yield* put({ ...action, type: CHANGE_APP_NETWORK_IS_CONNECTED });
  }
}

export function* appSaga() {
  yield* takeLatest([CHANGE_APP_STATE_TO_ACTIVE, CHANGE_APP_NETWORK_IS_CONNECTED], refreshAppSaga);
  yield* takeLatest(CHANGE_APP_STATE_TO_BACKGROUND_SAGA, changeAppStateToBackGroundSaga);
  yield* takeLatest(CHANGE_VIEW_SIZE_SAGA, changeViewSizeSaga);
  yield* takeLatest(CHANGE_APP_NETWORK_TYPE_SAGA, changeAppNetworkTypeSaga);
  yield* takeLatest(CHANGE_APP_NETWORK_IS_CONNECTED_SAGA, changeAppNetworkIsConnectedSaga);
}
