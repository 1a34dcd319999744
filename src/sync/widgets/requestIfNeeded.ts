import type { Store } from 'redux';
import type { State } from '@/core/types';
import type { Resource } from '@/server/state/defineResource';
import { needsRequest } from '../state/polls';

/** For an opening screen: requests what is neither loading nor kept fresh by a poll. */
export function requestIfNeeded(
  { dispatch, getState }: Store<State>,
  resources: readonly Resource[],
): void {
  for (const resource of resources) {
    if (needsRequest(getState(), resource)) dispatch(resource.request());
  }
}
