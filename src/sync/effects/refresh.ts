import { put, select } from 'typed-redux-saga';
import { createActions } from '@/core/resource/actions';
import { type ResourceState, STATE_FETCH_STATES } from '@/core/resource/resourceState';
import type { State } from '@/core/types';

/**
 * Refreshes those of the resources that were requested before. Some may still be waiting for an
 * answer that will never come: the device cuts the connections of an app that it sends to sleep.
 */
export function* refreshLoadedResources(resourceNames: readonly string[]) {
  const state: State = yield* select();
  for (const resourceName of resourceNames) {
    const slice = state[resourceName] as ResourceState | undefined;
    if (!slice || (slice.isInitialState && slice.fetchState === STATE_FETCH_STATES.IDLE)) continue;
    yield* put(createActions({ resourceName }).refreshAction());
  }
}
