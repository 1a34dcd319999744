/** The union of a constant table's values. */
export type ValueOf<Table> = Table[keyof Table];

/** The whole store as selectors see it: each reads its own slice and falls back to its initial state. */
export type State = Readonly<Record<string, unknown>>;

/** An action as workflows and middlewares receive it. */
export interface AnyAction {
  type: string;
  [field: string]: unknown;
}
