import { put, select, takeLatest } from 'typed-redux-saga';
import type { ActionOf } from '@/core/defineAction';
import { publish } from '@/core/eventBus';
import { logger } from '@/core/logger';
import {
  APP_STATES,
  appEnteredBackground,
  changeAppNetworkIsConnected,
  changeAppStateToActive,
  changeAppStateToBackGround,
  networkIsConnectedChanged,
  saveCommonState,
  saveUserState,
  selectAppNetworkIsConnected,
  selectAppState,
  startPollSchedule,
  stopPollSchedule,
} from '@/core/state/app';
import { isValidString } from '@/core/strings';
import { selectAuthAccessToken } from '@/server/state/auth';
import type { Resource } from '@/server/state/defineResource';
import { REFRESH_OPEN_RECORD } from '../model/topics';
import { closeLiveChannel, reopenLiveChannel } from '../state/liveChannel';
import { refreshLoadedResources } from './refresh';

/** Refreshes everything. If offline, reconnecting runs this again; if signed out, bootstrap loads all. */
function* refreshAppSaga(resources: readonly Resource[]) {
  const isConnected = yield* select(selectAppNetworkIsConnected);
  const isSignedIn = isValidString(yield* select(selectAuthAccessToken));
  if (!isConnected || !isSignedIn) {
    yield* put(closeLiveChannel());
    yield* put(stopPollSchedule());
    // Being signed out is no cause for a warning.
    logger[isSignedIn ? 'warn' : 'log'](
      'Fetch: Could not start refresh because there is no network connection or accessToken.',
    );
    return;
  }
  // Android reports network changes in the background too. The user's return runs this again.
  if ((yield* select(selectAppState)) === APP_STATES.BACKGROUND) return;
  logger.log('Fetch: Starting refresh for all store data.');
  yield* put(reopenLiveChannel());
  yield* refreshLoadedResources(resources.filter(({ refreshOnResume }) => refreshOnResume));
  publish(REFRESH_OPEN_RECORD);
  yield* put(startPollSchedule());
}

function* changeAppStateToBackGroundSaga() {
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

export function* appSaga(resources: readonly Resource[]) {
  yield* takeLatest([changeAppStateToActive.match, networkIsConnectedChanged.match], () =>
    refreshAppSaga(resources),
  );
  yield* takeLatest(changeAppStateToBackGround.match, changeAppStateToBackGroundSaga);
  yield* takeLatest(changeAppNetworkIsConnected.match, changeAppNetworkIsConnectedSaga);
}
