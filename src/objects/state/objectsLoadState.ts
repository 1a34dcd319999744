import { type FetchState, STATE_FETCH_STATES } from '@/core/resource/resourceState';
import type { State } from '@/core/types';
import { selectObjectsObjectIds } from './enrichedObjects';
import { selectObjects } from './objects';

export type LoadState = 'failed' | 'known' | 'loading';

const { FETCHING, IDLE, REFRESHING } = STATE_FETCH_STATES;
const WAITING: readonly FetchState[] = [FETCHING, IDLE, REFRESHING];

/**
 * Whether an empty list means that there is nothing. Only an answer to the question for all objects
 * tells that: changes of single ones also come when it has failed.
 */
export function selectObjectsLoadState(state: State): LoadState {
  const { fetchState, question } = selectObjects(state);
  if (question !== undefined || selectObjectsObjectIds(state).length > 0) return 'known';
  return WAITING.includes(fetchState) ? 'loading' : 'failed';
}
