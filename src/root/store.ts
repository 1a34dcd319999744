import {
  applyMiddleware,
  combineReducers,
  legacy_createStore,
  type Reducer,
  type Store,
} from 'redux';
import createSagaMiddleware, { type Saga, type Task } from 'redux-saga';
import { call, delay } from 'typed-redux-saga';
import { enableBatches } from '@/core/batch';
import { config } from '@/core/config';
import { logger } from '@/core/logger';
import { mergeDeep } from '@/core/records';
import { rehydrateAppUserState, resetAppState } from '@/core/state/app';
import type { AnyAction, State } from '@/core/types';
import { resolveCurrentModule } from '@/navigation/state/currentModule';
import { actionLogger } from './actionLogger';
import { analyticsMiddleware } from './analyticsMiddleware';
import { rehydrate, selectResetAppState } from './cachedSlices';
import { loadCommonState, loadUserData, saveChanges } from './persistence';
import { reducers, type Slices } from './slices';
import { workflows } from './workflows';

const SLOW_REDUCER = 6;
const RESTART_DELAY = 1000;

/** Tells which slices keep the app from drawing. */
export const logSlowReducers = (slices: Slices, threshold = SLOW_REDUCER): Slices =>
  Object.fromEntries(
    Object.entries(slices).map(([name, reduce]) => [
      name,
      (slice, action) => {
        const start = performance.now();
        const result = reduce(slice, action);
        const time = Math.round(performance.now() - start);
        if (time >= threshold) {
          logger.warn(`Reducer "${name}" took ${time}ms for ${action.type}`);
        }
        return result;
      },
    ]),
  );

const reduceSlices = resolveCurrentModule(
  combineReducers(
    config.debugPerformance ? logSlowReducers(reducers) : reducers,
  ) as unknown as Reducer<State, AnyAction>,
);

/** The slices, and the two changes that concern them all: a user's return and his leaving. */
export const rootReducer = enableBatches((state, action) => {
  if (state && rehydrateAppUserState.match(action)) {
    return reduceSlices(rehydrate(state, action.rehydratedUserState), action);
  }
  if (state && resetAppState.match(action)) {
    return reduceSlices(selectResetAppState(state), action);
  }
  return reduceSlices(state, action);
});

/** The cached slices over their initial state: what a newer build has added is there. */
export function getPreloadedState(cached: State): State {
  const initialState = reduceSlices(undefined, { type: '' });
  const known = Object.entries(cached).filter(([name]) => name in initialState);
  return Object.fromEntries(
    known.map(([name, slice]) => [name, mergeDeep(initialState[name], slice)]),
  );
}

/** A workflow that fails is told and started again; the others go on. */
const keepRunning = (workflow: Saga) =>
  function* () {
    while (true) {
      try {
        yield* call(workflow);
        return;
      } catch (error) {
        logger.error(`Workflow ${workflow.name} failed`, error);
        yield* delay(RESTART_DELAY);
      }
    }
  };

export interface AppStore extends Store<State, AnyAction> {
  /** Ends the workflows and the saving of changes. */
  readonly stop: () => void;
}

/** Builds the store of the app: the device's saved part, every slice, every workflow. */
export async function configureStore(): Promise<AppStore> {
  const sagaMiddleware = createSagaMiddleware({
    onError: (error) => logger.error('Uncaught error in a workflow', error),
  });
  const store = legacy_createStore(
    rootReducer,
    getPreloadedState(await loadCommonState()),
    applyMiddleware(analyticsMiddleware, sagaMiddleware, actionLogger),
  ) as unknown as Store<State, AnyAction>;

  const unsubscribe = [saveChanges(store), loadUserData(store)];
  const tasks: Task[] = workflows.map((workflow) => sagaMiddleware.run(keepRunning(workflow)));
  return {
    ...store,
    stop: () => {
      for (const end of unsubscribe) end();
      for (const task of tasks) task.cancel();
    },
  };
}
