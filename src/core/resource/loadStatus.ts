import { isEmpty } from '../records';
import { type FetchState, type ResourceState, STATE_FETCH_STATES } from './resourceState';

export type LoadStatus = 'failed' | 'loaded' | 'loading';

const { FETCHING, IDLE, REFRESHING } = STATE_FETCH_STATES;
const WAITING: readonly FetchState[] = [FETCHING, IDLE, REFRESHING];

/** Distinguishes an empty resource from one that is still loading or failed to load. */
export function getLoadStatus({
  data,
  fetchState,
  requestKey,
}: ResourceState<unknown>): LoadStatus {
  if (requestKey !== undefined || !isEmpty(data)) return 'loaded';
  return WAITING.includes(fetchState) ? 'loading' : 'failed';
}
