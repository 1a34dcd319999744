import { delay, put, select } from 'typed-redux-saga';
import { STATE_FETCH_STATES } from '@/core/resource/resourceState';
import { APP_STATES, selectAppState } from '@/core/state/app';
import type { Resource } from '@/server/state/defineResource';

const REPEAT_INTERVAL = 60_000;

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

/** Repeats the reads that have failed. Their failures stay on screen until there is a response. */
export function* repeatFailedReads(resources: readonly Resource[]) {
  for (const resource of resources) {
    const { failedRequestKey, isForbidden } = yield* select(resource.select);
    if (failedRequestKey !== undefined && !isForbidden) yield* put(resource.schedule());
  }
}

/**
 * Most resources are not polled, so nothing else would request them again while a screen is open. A
 * refusal may have come from a proxy, so a refused list is requested again after 1, 2, 4, 8 ...
 * minutes.
 */
export function* failedReadsSaga(resources: readonly Resource[]) {
  const refusedMinutes = new Map<Resource, number>();
  while (true) {
    yield* delay(REPEAT_INTERVAL);
    if ((yield* select(selectAppState)) !== APP_STATES.ACTIVE) continue;
    yield* repeatFailedReads(resources);
    for (const resource of resources) {
      const { isForbidden } = yield* select(resource.select);
      const minutes = isForbidden ? (refusedMinutes.get(resource) ?? 0) + 1 : 0;
      refusedMinutes.set(resource, minutes);
      if (Number.isInteger(Math.log2(minutes))) yield* put(resource.schedule());
    }
  }
}
