import { STATE_FETCH_STATES } from '@/core/resource/resourceState';
import type { State } from '@/core/types';
import { selectObjectsObjectIds } from '../../state/enrichedObjects';
import { selectObjects } from '../../state/objects';

export type LoadState = 'failed' | 'known' | 'loading';

/** Whether an empty list means that there is nothing. What the device has kept is worth showing. */
export function selectObjectsLoadState(state: State): LoadState {
  if (selectObjectsObjectIds(state).length > 0) return 'known';
  const { fetchState, isInitialState } = selectObjects(state);
  if (fetchState === STATE_FETCH_STATES.REJECTED) return 'failed';
  return isInitialState || fetchState === STATE_FETCH_STATES.FETCHING ? 'loading' : 'known';
}
