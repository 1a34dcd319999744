import { put, select } from 'typed-redux-saga';
import { ACTION_TYPE_REFRESH_SUFFIX, createRefreshAction } from '@/core/resource/actions';
import type { State } from '@/core/types';

/** Asks again for those of the resources that were loaded before. */
export function* refreshLoadedResources(resourceNames: readonly string[]) {
  const state: State = yield* select();
  for (const resourceName of resourceNames) {
    const slice = state[resourceName] as { isInitialState?: boolean } | undefined;
    if (slice?.isInitialState === false) {
      yield* put(createRefreshAction(`${resourceName}${ACTION_TYPE_REFRESH_SUFFIX}`)());
    }
  }
}
