import type { State } from '../types';
import type { ResourceState } from './resourceState';

export type LoadStatus = 'failed' | 'loaded' | 'loading';

/**
 * Distinguishes an empty resource from one that is still loading or failed to load. Pass a request
 * key if the stored data may belong to another request.
 */
export function getLoadStatus(
  { failedRequestKey, requestKey }: ResourceState<unknown>,
  wantedKey = requestKey ?? failedRequestKey,
): LoadStatus {
  if (wantedKey === undefined) return 'loading';
  if (requestKey === wantedKey) return 'loaded';
  return failedRequestKey === wantedKey ? 'failed' : 'loading';
}

interface JoinedResource {
  readonly permission?: (state: State) => boolean | undefined;
  readonly select: (state: State) => ResourceState<unknown>;
}

/**
 * The status of data joined from several resources, except those that the user may not read. A
 * failure counts first, because waiting would not end it.
 */
export function selectJoinedStatus(state: State, resources: readonly JoinedResource[]): LoadStatus {
  const statuses = resources
    .filter(({ permission }) => permission?.(state) !== false)
    .map(({ select }) => getLoadStatus(select(state)));
  return (['failed', 'loading'] as const).find((status) => statuses.includes(status)) ?? 'loaded';
}
