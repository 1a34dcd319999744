import { isEmpty } from '../records';
import { type FetchState, type ResourceState, STATE_FETCH_STATES } from './resourceState';

export type LoadState = 'failed' | 'known' | 'loading';

const { FETCHING, IDLE, REFRESHING } = STATE_FETCH_STATES;
const WAITING: readonly FetchState[] = [FETCHING, IDLE, REFRESHING];

/** Distinguishes an empty resource from one that is still loading or failed to load. */
export function getLoadState({ data, fetchState, requestKey }: ResourceState<unknown>): LoadState {
  if (requestKey !== undefined || !isEmpty(data)) return 'known';
  return WAITING.includes(fetchState) ? 'loading' : 'failed';
}
