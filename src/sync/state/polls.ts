import { isInFlight, STATE_FETCH_STATES } from '@/core/resource/resourceState';
import type { State } from '@/core/types';
import {
  selectNavigationModuleName,
  selectNavigationRouteName,
} from '@/navigation/state/navigation';
import type { Resource } from '@/server/state/defineResource';

const { NOT_MODIFIED, RESOLVED } = STATE_FETCH_STATES;

export const isPolled = (state: State, { poll }: Resource): boolean =>
  Boolean(
    poll?.modules?.some((name) => name === selectNavigationModuleName(state)) ||
      poll?.routes?.some((name) => name === selectNavigationRouteName(state)),
  );

/** For an opening screen: false if the resource is loading, or loaded and kept fresh by a poll. */
export function needsRequest(state: State, resource: Resource): boolean {
  const slice = resource.select(state);
  if (isInFlight(slice)) return false;
  const hasResponse = slice.fetchState === RESOLVED || slice.fetchState === NOT_MODIFIED;
  return !(hasResponse && resource.selectIsKnown(state) && isPolled(state, resource));
}
