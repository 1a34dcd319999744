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
