import { put, select } from 'typed-redux-saga';
import { ACTION_TYPE_REFRESH_SUFFIX, createRefreshAction } from '@/core/resource/actions';
import { type ResourceState, STATE_FETCH_STATES } from '@/core/resource/resourceState';
import type { State } from '@/core/types';

/**
 * Asks again for those of the resources that were asked for before. Some may still wait for their
 * first answer in vain: the device cuts the connections of an app that it sends to sleep.
 */
export function* refreshLoadedResources(resourceNames: readonly string[]) {
  const state: State = yield* select();
  for (const resourceName of resourceNames) {
    const slice = state[resourceName] as ResourceState | undefined;
    if (!slice || (slice.isInitialState && slice.fetchState === STATE_FETCH_STATES.IDLE)) continue;
    yield* put(createRefreshAction(`${resourceName}${ACTION_TYPE_REFRESH_SUFFIX}`)());
  }
}
