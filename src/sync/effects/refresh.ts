import { delay, put, select } from 'typed-redux-saga';
import type { Slice } from '@/core/defineSlice';
import { publish } from '@/core/eventBus';
import { STATE_FETCH_STATES } from '@/core/resource/resourceState';
import { APP_STATES, selectAppState } from '@/core/state/app';
import { isObjectResource } from '@/server/state/createObjectResource';
import { isResource, type Resource } from '@/server/state/defineResource';
import { REFRESH_OPEN_RECORD } from '../model/topics';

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
  publish(REFRESH_OPEN_RECORD);
}

/** Repeats the reads that have failed. Their failures stay on screen until there is a response. */
export function* repeatFailedReads(slices: readonly Slice[]) {
  for (const slice of slices) {
    if (isResource(slice)) {
      const { failedRequestKey, isForbidden } = yield* select(slice.select);
      if (failedRequestKey !== undefined && !isForbidden) yield* put(slice.schedule());
    } else if (isObjectResource(slice)) {
      const { failures } = yield* select(slice.select);
      for (const [objectId, failure] of Object.entries(failures)) {
        if (failure === 'temporary') yield* put(slice.schedule(objectId));
      }
    }
  }
}

/** Most resources are not polled, so nothing else would request them again while a screen is open. */
export function* failedReadsSaga(slices: readonly Slice[]) {
  while (true) {
    yield* delay(REPEAT_INTERVAL);
    if ((yield* select(selectAppState)) === APP_STATES.ACTIVE) yield* repeatFailedReads(slices);
  }
}
