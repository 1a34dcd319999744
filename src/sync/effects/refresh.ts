import { put, select } from 'typed-redux-saga';
import { STATE_FETCH_STATES } from '@/core/resource/resourceState';
import type { Resource } from '@/server/state/defineResource';

/**
 * Refreshes the resources that have been requested before. That includes those still in flight:
 * the system cuts the connections of an app that it suspends.
 */
export function* refreshLoadedResources(resources: readonly Resource[]) {
  for (const resource of resources) {
    const { fetchState, isInitialState } = yield* select(resource.select);
    if (!isInitialState || fetchState !== STATE_FETCH_STATES.IDLE) yield* put(resource.refresh());
  }
}
