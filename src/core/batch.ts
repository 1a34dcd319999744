import type { Reducer } from 'redux';
import type { AnyAction, State } from './types';

const BATCH = 'batch/ACTIONS';

/** Applies several actions as one store update, so subscribers are notified once. */
export const batchActions = (actions: readonly AnyAction[]) => ({ type: BATCH, actions });

export const enableBatches =
  (reducer: Reducer<State, AnyAction>): Reducer<State, AnyAction> =>
  (state, action) =>
    action.type === BATCH
      ? (action.actions as AnyAction[]).reduce<State>(
          (current, single) => reducer(current, single),
          state ?? {},
        )
      : reducer(state, action);
