import type { Reducer } from 'redux';
import type { AnyAction, State } from './types';

const BATCH = 'batch/ACTIONS';

/** Applies several actions as one store update, so subscribers are notified once. */
export const batchActions = (actions: readonly AnyAction[]) => ({ type: BATCH, actions });

const isBatch = (action: { readonly type: string }): action is ReturnType<typeof batchActions> =>
  action.type === BATCH;

/** Sagas see a batch as one action. Returns the actions in it, or else the action itself. */
export const unbatch = (action: AnyAction): readonly AnyAction[] =>
  isBatch(action) ? action.actions : [action];

export const enableBatches =
  (reducer: Reducer<State, AnyAction>): Reducer<State, AnyAction> =>
  (state, action) =>
    isBatch(action)
      ? action.actions.reduce<State>((current, single) => reducer(current, single), state ?? {})
      : reducer(state, action);
