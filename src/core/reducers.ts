import { isValidString } from './strings';
import type { AnyAction } from './types';

export type SliceReducer<Slice> = (state: Slice | undefined, action: AnyAction) => Slice;

export const isValidAction = (action: { type?: unknown } | undefined): action is AnyAction =>
  isValidString(action?.type);

/** Runs several reducers in sequence on the same slice. */
export const joinReducers =
  <Slice>(reducers: readonly SliceReducer<Slice>[], initialState: Slice): SliceReducer<Slice> =>
  (state = initialState, action) =>
    reducers.reduce((current, reduce) => reduce(current, action), state);

const STORE_INTERNAL_PREFIX = '@@redux/';

/** Skips the reducer for actions that fail `predicate`; most actions belong to other slices. */
export function filterActionsForReducer<Slice>(
  reducer: SliceReducer<Slice>,
  predicate: (action: AnyAction) => boolean,
): SliceReducer<Slice> {
  const initialState = reducer(undefined, { type: '' });
  return (state = initialState, action) => (predicate(action) ? reducer(state, action) : state);
}

export const filterActionsForReducerByStartsWith = <Slice>(
  reducer: SliceReducer<Slice>,
  prefix: string,
): SliceReducer<Slice> =>
  isValidString(prefix)
    ? filterActionsForReducer(
        reducer,
        ({ type }) =>
          !isValidString(type) || type.startsWith(prefix) || type.startsWith(STORE_INTERNAL_PREFIX),
      )
    : reducer;
