import { getPath, isEmpty } from '../records';
import type { State } from '../types';
import { INITIAL_STATE, type ResourceState, STATE_FETCH_STATES } from './resourceState';

/** Any slice that keeps its fields under `data`. */
export interface DataState {
  readonly data: object;
}

/** The whole slice, or its initial state if the store lacks it. */
export function createSelectorForResource<Slice extends object>(
  resourceName: string,
  initialState: Slice,
): (state: State) => Slice;
/** One field of the slice. */
export function createSelectorForResource<Slice extends object, Key extends keyof Slice>(
  resourceName: string,
  initialState: Slice,
  key: Key,
): (state: State) => Slice[Key];
export function createSelectorForResource(
  resourceName: string,
  initialState: Record<string, unknown>,
  key?: string,
) {
  const selectSlice = (state: State) => {
    const slice = state[resourceName] as Record<string, unknown> | undefined;
    return isEmpty(slice) ? initialState : (slice as Record<string, unknown>);
  };
  if (!key) return selectSlice;
  return (state: State) => {
    const value = selectSlice(state)[key];
    return value === undefined ? initialState[key] : value;
  };
}

/** The slice's data, or one field of it (a dotted path reaches deeper). */
export function createSelectorForResourceData<Slice extends DataState>(
  resourceName: string,
  initialState: Slice,
): (state: State) => Slice['data'];
export function createSelectorForResourceData<
  Slice extends DataState,
  Key extends keyof Slice['data'],
>(resourceName: string, initialState: Slice, key: Key): (state: State) => Slice['data'][Key];
export function createSelectorForResourceData(
  resourceName: string,
  initialState: DataState,
  key?: string,
) {
  const selectData = createSelectorForResource(resourceName, initialState, 'data');
  if (!key) return selectData;
  const initialValue = getPath(initialState.data, key);
  return (state: State) => {
    const value = getPath(selectData(state), key);
    return value === undefined ? initialValue : value;
  };
}

/** The selectors of a REST resource. */
export function createSelectors<Data = Readonly<Record<string, unknown>>>({
  resourceName,
  initialState = INITIAL_STATE as unknown as ResourceState<Data>,
}: {
  resourceName: string;
  initialState?: ResourceState<Data>;
}) {
  const selectorForResource = createSelectorForResource(resourceName, initialState);
  const createFieldSelector =
    <Key extends keyof ResourceState<Data>>(key: Key) =>
    (state: State): ResourceState<Data>[Key] => {
      const value = selectorForResource(state)[key];
      return value === undefined ? initialState[key] : value;
    };

  return {
    selectorForResource,
    selectorForResourceData: createFieldSelector('data'),
    selectorForResourceEtag: createFieldSelector('etag'),
    selectorForResourceFetchState: createFieldSelector('fetchState'),
    selectorForResourceIsFetching: (state: State) =>
      selectorForResource(state).fetchState === STATE_FETCH_STATES.FETCHING,
    selectorForResourceIsInitialState: createFieldSelector('isInitialState'),
    /** Whether a full response has arrived. Until then a missing record means nothing. */
    selectorForResourceIsKnown: (state: State) =>
      selectorForResource(state).requestKey !== undefined,
    selectorForResourceLastModified: createFieldSelector('lastModified'),
    selectorForResourceRequestKey: createFieldSelector('requestKey'),
  };
}
export type ResourceSelectors<Data> = ReturnType<typeof createSelectors<Data>>;
