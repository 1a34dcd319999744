import type { State } from '../types';
import { type ResourceState, STATE_FETCH_STATES } from './resourceState';

/** The selectors of a REST resource. */
export function createSelectors<Data>({
  resourceName,
  initialState,
}: {
  resourceName: string;
  initialState: ResourceState<Data>;
}) {
  const selectorForResource = (state: State) =>
    (state[resourceName] as ResourceState<Data> | undefined) ?? initialState;
  const createFieldSelector =
    <Key extends keyof ResourceState<Data>>(key: Key) =>
    (state: State): ResourceState<Data>[Key] => {
      const value = selectorForResource(state)[key];
      return value === undefined ? initialState[key] : value;
    };

  return {
    selectorForResource,
    selectorForResourceData: createFieldSelector('data'),
    selectorForResourceIsFetching: (state: State) =>
      selectorForResource(state).fetchState === STATE_FETCH_STATES.FETCHING,
    selectorForResourceIsInitialState: createFieldSelector('isInitialState'),
    /** Whether a full response has arrived. Until then a missing record means nothing. */
    selectorForResourceIsKnown: (state: State) =>
      selectorForResource(state).requestKey !== undefined,
  };
}
