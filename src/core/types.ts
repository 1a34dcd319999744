/** The union of a constant table's values. */
export type ValueOf<Table> = Table[keyof Table];

/** The root state. Each selector reads its own slice and falls back to its initial state. */
export type State = Readonly<Record<string, unknown>>;

/** An action as sagas and middleware receive it. */
export interface AnyAction {
  type: string;
  [field: string]: unknown;
}
