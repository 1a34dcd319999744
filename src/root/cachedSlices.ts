import { shallowEqual } from 'react-redux';
import type { CacheScope, Slice } from '@/core/defineSlice';
import { logger } from '@/core/logger';
import { type Fields, isEmpty, isRecord } from '@/core/records';
import { appSlice, selectAppCache } from '@/core/state/app';
import type { State } from '@/core/types';
import { navigationSlice, selectNavigationIsReady } from '@/navigation/state/navigation';
import { slices } from './slices';

/** Returns the previous result while the stored fields are unchanged, so that nothing is rewritten. */
function createStoredSelector({ cache, select }: Slice) {
  let lastSlice: unknown;
  let stored: unknown;
  return (state: State) => {
    const slice = select(state);
    if (slice === lastSlice) return stored;
    lastSlice = slice;
    const next = cache?.toStored?.(slice) ?? slice;
    if (!shallowEqual(next, stored)) stored = next;
    return stored;
  };
}

/** Returns the same object until one of the scope's slices needs saving. */
function createCacheSelector(scope: CacheScope): (state: State) => State {
  const selectors = slices
    .filter(({ cache }) => cache?.scope === scope)
    .map((slice) => [slice.name, createStoredSelector(slice)] as const);
  let last: State = {};
  return (state) => {
    const next = Object.fromEntries(selectors.map(([name, select]) => [name, select(state)]));
    if (!shallowEqual(next, last)) last = next;
    return last;
  };
}

export const selectCommonStateToBeCached = createCacheSelector('device');
export const selectUserStateToBeCached = createCacheSelector('user');
export const selectUserRestDataToBeCached = createCacheSelector('account');

const getKind = (value: unknown): string =>
  value === null ? 'null' : Array.isArray(value) ? 'array' : typeof value;

/**
 * Merges a stored slice into the current one. A field of another kind than its initial value is
 * dropped; where the initial value is null or absent, anything goes.
 */
function restoreSlice({ cache, initialState, name }: Slice, current: unknown, stored: unknown) {
  let fits = true;
  function merge(base: unknown, initial: unknown, value: unknown): unknown {
    if (value === undefined) return base;
    if (initial === null || initial === undefined) return value;
    if (getKind(value) !== getKind(initial)) {
      fits = false;
      return base;
    }
    if (!isRecord(initial) || !isRecord(value)) return value;
    // Also spares a fleet of thousands of records the loop below.
    if (!isRecord(base) || isEmpty(base)) return value;
    const merged: Record<string, unknown> = { ...base };
    for (const [key, field] of Object.entries(value)) {
      merged[key] = Object.hasOwn(initial, key) ? merge(base[key], initial[key], field) : field;
    }
    return merged;
  }

  const isValid = isRecord(stored) && (cache?.isValid?.(stored) ?? true);
  const restored = isValid ? merge(current, initialState, stored) : current;
  if (isValid && fits) return restored;
  logger.warn(`Storage: The stored slice "${name}" has the wrong shape.`);
  // An ETag without the data that it stands for would turn every request into a 304.
  return isRecord(stored) && stored.etag ? current : restored;
}

/** Restores the saved slices over `state`. Data that was fetched in this run is fresher and stays. */
export function rehydrate(state: State, saved: Fields): State {
  const restored = slices.flatMap((slice) => {
    const current = slice.select(state);
    const stored = saved[slice.name];
    if (!slice.cache || stored === undefined || (isRecord(current) && current.lastFetched))
      return [];
    return [[slice.name, restoreSlice(slice, current, stored)]];
  });
  return { ...state, ...Object.fromEntries(restored) };
}

/** The cached slices over their initial state, so that fields added by a newer build exist. */
export const getPreloadedState = (cached: State): State => rehydrate({}, cached);

/** What sign-out leaves in the store: the device's slices, and the fact that the router is ready. */
export const selectResetAppState = (state: State): State => ({
  ...getPreloadedState(selectCommonStateToBeCached(state)),
  [appSlice.name]: selectAppCache(state),
  [navigationSlice.name]: {
    ...navigationSlice.initialState,
    data: { ...navigationSlice.initialState.data, isReady: selectNavigationIsReady(state) },
  },
});
