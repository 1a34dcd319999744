import type { AnyAction } from './types';

/** What reducers and sagas need to recognise an action and know its fields. */
export interface ActionMatcher<Action extends AnyAction = AnyAction> {
  readonly type: Action['type'];
  /** A type guard, and a saga pattern: `takeEvery(showToast.match, saga)`. */
  readonly match: (action: { readonly type: string }) => action is Action;
}

export type ActionCreator<Action extends AnyAction, Args extends unknown[]> = ((
  ...args: Args
) => Action) &
  ActionMatcher<Action>;

export type ActionOf<Creator> = Creator extends ActionMatcher<infer Action> ? Action : never;

export function defineAction<const Type extends string>(
  type: Type,
): ActionCreator<{ type: Type }, []>;
export function defineAction<const Type extends string, Args extends unknown[], Fields>(
  type: Type,
  getFields: (...args: Args) => Fields,
): ActionCreator<{ type: Type } & { [Key in keyof Fields]: Fields[Key] }, Args>;
export function defineAction(type: string, getFields?: (...args: unknown[]) => object) {
  return Object.assign((...args: unknown[]) => ({ ...getFields?.(...args), type }), {
    match: (action: { readonly type: string }) => action.type === type,
    type,
  });
}

/** A saga pattern for several actions: `takeEvery(matchAny(save, remove), saga)`. */
export const matchAny =
  <Matchers extends readonly ActionMatcher[]>(...matchers: Matchers) =>
  (action: { readonly type: string }): action is ActionOf<Matchers[number]> =>
    matchers.some(({ type }) => type === action.type);
