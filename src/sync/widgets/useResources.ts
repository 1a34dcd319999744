import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { isInFlight, STATE_FETCH_STATES } from '@/core/resource/resourceState';
import type { State } from '@/core/types';
import { useRefreshOnFocus } from '@/navigation/widgets/useRefreshOnFocus';
import type { Resource } from '@/server/state/defineResource';
import { isPolled } from '../state/polls';

const { NOT_MODIFIED, RESOLVED } = STATE_FETCH_STATES;

export interface ResourcesOptions {
  /** Any response of this run will do, as for a list that only supplies names. */
  readonly reuse?: boolean;
}

function needsRequest(state: State, resource: Resource, { reuse }: ResourcesOptions): boolean {
  const slice = resource.select(state);
  if (isInFlight(slice)) return false;
  const hasResponse = slice.fetchState === RESOLVED || slice.fetchState === NOT_MODIFIED;
  // The live channel does not count: a proxy may block it unnoticed. Nor does a poll that can pause.
  const isFresh = reuse || (isPolled(state, resource) && !resource.poll?.when);
  return !(hasResponse && isFresh && resource.selectIsKnown(state));
}

/**
 * Requests the lists that a component reads through selectors when its screen first has the focus,
 * and again on later focus, throttled. Leaves alone what is being read or kept fresh by a poll.
 * Returns a function for a refresh or retry by the user.
 */
export function useResources(
  resources: readonly Resource[],
  options: ResourcesOptions = {},
): () => void {
  const { dispatch, getState } = useStore<State>();
  const isFocused = useIsFocused();
  const [opened] = useState(() => new Set<Resource>());

  const open = useEffectEvent(() => {
    for (const resource of resources) {
      if (opened.has(resource)) continue;
      opened.add(resource);
      if (needsRequest(getState(), resource, options)) dispatch(resource.request());
    }
  });
  useRefreshOnFocus(() => {
    for (const resource of resources) {
      if (opened.has(resource) && needsRequest(getState(), resource, options)) {
        dispatch(resource.refresh());
      }
    }
  });
  const names = resources.map(({ name }) => name).join();
  useEffect(() => {
    if (isFocused && names) open();
  }, [isFocused, names]);

  return () => {
    for (const resource of resources) dispatch(resource.request());
  };
}
