import type { State } from './types';

/** A slice that keeps its fields under `data`, as every cached slice does. */
export interface DataSlice<Data> {
  readonly data: Data;
}

/** Returns the same slice if no field changes. */
export function withData<Value extends DataSlice<object>>(
  slice: Value,
  changes: Partial<Value['data']>,
): Value {
  const current: Partial<Record<string, unknown>> = slice.data;
  const isSame = Object.entries(changes).every(([key, value]) => current[key] === value);
  return isSame ? slice : { ...slice, data: { ...slice.data, ...changes } };
}

export const selectField =
  <Data, Key extends keyof Data>(slice: { select(state: State): DataSlice<Data> }, key: Key) =>
  (state: State): Data[Key] =>
    slice.select(state).data[key];
