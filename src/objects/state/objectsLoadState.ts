import { type FetchState, STATE_FETCH_STATES } from '@/core/resource/resourceState';
import type { State } from '@/core/types';
import { selectObjectsObjectIds } from './enrichedObjects';
import { selectObjects, selectObjectsAreKnown } from './objects';

export type LoadState = 'failed' | 'known' | 'loading';

const { FETCHING, IDLE, REFRESHING } = STATE_FETCH_STATES;
const WAITING: readonly FetchState[] = [FETCHING, IDLE, REFRESHING];

/** Distinguishes an empty fleet from one that is still loading or failed to load. */
export function selectObjectsLoadState(state: State): LoadState {
  if (selectObjectsAreKnown(state) || selectObjectsObjectIds(state).length > 0) return 'known';
  return WAITING.includes(selectObjects(state).fetchState) ? 'loading' : 'failed';
}
