import { combineReducers, type Reducer } from 'redux';
import type { ActionMatcher } from './defineAction';
import type { AnyAction, State } from './types';

/**
 * - `device`: kept whoever is signed in.
 * - `user`: preferences, kept until another user signs in.
 * - `account`: records from the service, deleted at sign-out.
 */
export type CacheScope = 'device' | 'user' | 'account';

export interface SliceCache<Value> {
  readonly scope: CacheScope;
  /** Leaves out what must not survive a restart. Missing fields get their initial value back. */
  toStored?(slice: Value): object;
  /** For what the initial state cannot show, such as a list's items. False drops the stored slice. */
  isValid?(stored: Readonly<Record<string, unknown>>): boolean;
}

/** A named part of the store. The root builds the reducer and the caches from a list of these. */
export interface Slice<Value = unknown, Name extends string = string> {
  readonly name: Name;
  readonly initialState: Value;
  readonly cache?: SliceCache<Value>;
  reducer(slice: Value | undefined, action: AnyAction): Value;
  /** Returns the initial state in a store without this slice, as in a unit test. */
  readonly select: (state: State) => Value;
}

export type SliceReducer<Value> = (slice: Value | undefined, action: AnyAction) => Value;
type Reduce<Value> = (slice: Value, action: AnyAction) => Value;
export type Handler<Value> = readonly [type: string, reduce: Reduce<Value>];
export type On<Value> = <Action extends AnyAction>(
  matcher: ActionMatcher<Action>,
  reduce: (slice: Value, action: Action) => Value,
) => Handler<Value>;

interface SliceOptions<Value, Name> {
  readonly name: Name;
  readonly initialState: Value;
  readonly cache?: SliceCache<NoInfer<Value>>;
  readonly handlers?: (on: On<NoInfer<Value>>) => readonly Handler<NoInfer<Value>>[];
  /** Runs before the handlers, for a slice that extends a generic reducer. */
  readonly baseReducer?: SliceReducer<NoInfer<Value>>;
}

export function defineSlice<Value, const Name extends string = string>({
  name,
  initialState,
  cache,
  handlers,
  baseReducer,
}: SliceOptions<Value, Name>): Slice<Value, Name> {
  const on: On<Value> = ({ match, type }, reduce) => [
    type,
    (slice, action) => (match(action) ? reduce(slice, action) : slice),
  ];
  const reducers = new Map(handlers?.(on));
  return {
    name,
    initialState,
    cache,
    reducer(slice = initialState, action) {
      const base = baseReducer ? baseReducer(slice, action) : slice;
      return reducers.get(action.type)?.(base, action) ?? base;
    },
    select: (state) => (state[name] as Value | undefined) ?? initialState,
  };
}

/** The argument of `combineReducers`. */
export const toReducers = (slices: readonly Slice[]): Record<string, SliceReducer<unknown>> =>
  Object.fromEntries(slices.map(({ name, reducer }) => [name, reducer]));

export const combineSlices = (slices: readonly Slice[]): Reducer<State, AnyAction> =>
  combineReducers<Record<string, Reducer<unknown, AnyAction>>>(toReducers(slices));
