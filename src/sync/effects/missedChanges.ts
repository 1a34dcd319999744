import type { Action } from 'redux';
import { put, select, throttle } from 'typed-redux-saga';
import { isTestBuild } from '@/core/config';
import { publish } from '@/core/eventBus';
import { isInFlight } from '@/core/resource/resourceState';
import type { Resource } from '@/server/state/defineResource';
import { REFRESH_OPEN_RECORD } from '../model/topics';
import { changesMissed, selectSubscribed } from '../state/liveChannel';
import { refreshLoadedResources } from './refresh';

const INTERVAL = isTestBuild() ? 5000 : 60_000;

function* rereadSaga(resource: Resource) {
  const { name } = resource;
  if (!(yield* select(selectSubscribed)).includes(name)) return;
  // A large fleet is a long download. It is completed, and read again after the interval.
  if (isInFlight(yield* select(resource.select))) yield* put(changesMissed([name]));
  else yield* refreshLoadedResources([resource]);
}

/**
 * Catches up after gaps in the live changes. However often the connection breaks, everything is read
 * again once per interval at most, and always after the last gap.
 */
export function* missedChangesSaga(resources: readonly Resource[]) {
  for (const resource of resources.filter(({ live }) => live)) {
    const isMissed = (action: Action) =>
      changesMissed.match(action) && action.names.includes(resource.name);
    yield* throttle(INTERVAL, isMissed, rereadSaga, resource);
  }
  yield* throttle(INTERVAL, changesMissed.match, () => publish(REFRESH_OPEN_RECORD));
}
