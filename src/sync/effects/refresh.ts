import { all, call, put, select, take } from 'typed-redux-saga';
import { matchAny } from '@/core/defineAction';
import { publish } from '@/core/eventBus';
import { isInFlight, STATE_FETCH_STATES } from '@/core/resource/resourceState';
import type { State } from '@/core/types';
import type { Resource } from '@/server/state/defineResource';
import { REFRESH_OPEN_RECORD } from '../model/topics';

/**
 * Refreshes the resources that have been requested before. That includes those still in flight:
 * the system cuts the connections of an app that it suspends.
 */
export function* refreshLoadedResources(resources: readonly Resource[]) {
  for (const resource of resources) {
    const { fetchState, isInitialState } = yield* select(resource.select);
    if (!isInitialState || fetchState !== STATE_FETCH_STATES.IDLE) yield* put(resource.refresh());
  }
  publish(REFRESH_OPEN_RECORD);
}

function* repeatFailedRead(resource: Resource) {
  const { cancelled, error, notModified, permission, receive } = resource;
  if (isInFlight(yield* select(resource.select))) {
    yield* take(matchAny(receive, notModified, error, cancelled));
  }
  const state: State = yield* select();
  const hasFailed = resource.select(state).failedRequestKey !== undefined;
  if (hasFailed && permission?.(state) !== false) yield* put(resource.refresh());
}

/** Repeats the reads that have failed. Waits for those in flight, which may be about to. */
export function* repeatFailedReads(resources: readonly Resource[]) {
  yield* all(resources.map((resource) => call(repeatFailedRead, resource)));
}
