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
  readonly select: (state: State) => ResourceState<unknown>;
  readonly selectIsReadable: (state: State) => boolean;
}

/**
 * The status of data joined from several resources. Those that the user may not read count as empty,
 * except for `own`, the resource that the screen is about. A failure counts first, because waiting
 * would not end it.
 */
export function selectJoinedStatus(
  state: State,
  resources: readonly JoinedResource[],
  own?: JoinedResource,
): LoadStatus {
  const read = resources.filter(({ selectIsReadable }) => selectIsReadable(state));
  const statuses = [...read, ...(own ? [own] : [])].map(({ select }) =>
    getLoadStatus(select(state)),
  );
  return (['failed', 'loading'] as const).find((status) => statuses.includes(status)) ?? 'loaded';
}
