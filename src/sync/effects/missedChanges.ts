import type { Action } from 'redux';
import { delay, fork, race, select, take, throttle } from 'typed-redux-saga';
import { isTestBuild } from '@/core/config';
import { publish } from '@/core/eventBus';
import { isInFlight } from '@/core/resource/resourceState';
import type { Resource } from '@/server/state/defineResource';
import { REFRESH_OPEN_RECORD } from '../model/topics';
import { changesMissed, selectSubscribed } from '../state/liveChannel';
import { refreshLoadedResources } from './refresh';

const INTERVAL = isTestBuild() ? 5000 : 60_000;

/** Reads a resource again after gaps in its live changes, once per interval on average. */
function* rereadSaga(resource: Resource) {
  const isMissed = (action: Action) =>
    changesMissed.match(action) && action.names.includes(resource.name);
  let nextTurn = 0;
  while (true) {
    yield* take(isMissed);
    // One turn can be taken early, so that the read at the start does not delay the first real gap.
    yield* delay(nextTurn - INTERVAL - performance.now());
    // A large fleet is a long download, which is completed first. If it breaks off, nothing is lost by
    // reading again at once.
    while (isInFlight(yield* select(resource.select))) {
      yield* race([take(isMissed), take(resource.error.match), delay(INTERVAL)]);
    }
    if (!(yield* select(selectSubscribed)).includes(resource.name)) continue;
    yield* refreshLoadedResources([resource]);
    nextTurn = Math.max(nextTurn, performance.now()) + INTERVAL;
  }
}

/** Catches up with the service after gaps in the live changes. */
export function* missedChangesSaga(resources: readonly Resource[]) {
  for (const resource of resources) if (resource.live) yield* fork(rereadSaga, resource);
  const isOpenRecordMissed = (action: Action) =>
    changesMissed.match(action) && REFRESH_OPEN_RECORD.listeners.size > 0;
  yield* throttle(INTERVAL, isOpenRecordMissed, () => publish(REFRESH_OPEN_RECORD));
}
