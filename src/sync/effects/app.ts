import { put, select, takeLatest } from 'typed-redux-saga';
import type { ActionOf } from '@/core/defineAction';
import { logger } from '@/core/logger';
import {
  appEnteredBackground,
  changeAppNetworkIsConnected,
  changeAppStateToActive,
  changeAppStateToBackGround,
  networkIsConnectedChanged,
  saveCommonState,
  saveUserState,
  selectAppNetworkIsConnected,
  startPollSchedule,
  stopPollSchedule,
} from '@/core/state/app';
import { isValidString } from '@/core/strings';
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
  yield* put(appEnteredBackground());
}

function* changeAppNetworkIsConnectedSaga({
  networkIsConnected,
}: ActionOf<typeof changeAppNetworkIsConnected>) {
  if (networkIsConnected !== (yield* select(selectAppNetworkIsConnected))) {
    yield* put(networkIsConnectedChanged(networkIsConnected));
  }
}

export function* appSaga() {
  yield* takeLatest(
    [changeAppStateToActive.match, networkIsConnectedChanged.match],
    refreshAppSaga,
  );
  yield* takeLatest(changeAppStateToBackGround.match, changeAppStateToBackGroundSaga);
  yield* takeLatest(changeAppNetworkIsConnected.match, changeAppNetworkIsConnectedSaga);
}
