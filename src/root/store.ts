import { applyMiddleware, legacy_createStore, type Store } from 'redux';
import createSagaMiddleware, { type Saga, type Task } from 'redux-saga';
import { call, delay } from 'typed-redux-saga';
import { enableBatches } from '@/core/batch';
import { config } from '@/core/config';
import { combineSlices, type Slice } from '@/core/defineSlice';
import { logger } from '@/core/logger';
import { rehydrateAppUserState, resetAppState } from '@/core/state/app';
import type { AnyAction, State } from '@/core/types';
import { resolveCurrentModule } from '@/navigation/state/currentModule';
import { actionLogger } from './actionLogger';
import { analyticsMiddleware } from './analyticsMiddleware';
import { getPreloadedState, rehydrate, selectResetAppState } from './cachedSlices';
import { loadCommonState, loadUserData, saveChanges } from './persistence';
import { sagas } from './sagas';
import { slices } from './slices';

const SLOW_REDUCER = 6;
const RESTART_DELAY = 1000;

/** Logs the reducers that are slow enough to delay rendering. */
const logIfSlow = (slice: Slice): Slice => ({
  ...slice,
  reducer(state, action) {
    const start = performance.now();
    const result = slice.reducer(state, action);
    const time = Math.round(performance.now() - start);
    if (time >= SLOW_REDUCER)
      logger.warn(`Reducer "${slice.name}" took ${time}ms for ${action.type}`);
    return result;
  },
});

const reduceSlices = resolveCurrentModule(
  combineSlices(config.debugPerformance ? slices.map(logIfSlow) : slices),
);

/** The slices' reducers, plus the two actions that affect all of them: rehydration and sign-out. */
export const rootReducer = enableBatches((state, action) => {
  if (state && rehydrateAppUserState.match(action)) {
    return reduceSlices(rehydrate(state, action.rehydratedUserState), action);
  }
  if (state && resetAppState.match(action)) {
    return reduceSlices(selectResetAppState(state), action);
  }
  return reduceSlices(state, action);
});

/** A saga that throws is logged and restarted; the others are not affected. */
const keepRunning = (saga: Saga) =>
  function* () {
    while (true) {
      try {
        yield* call(saga);
        return;
      } catch (error) {
        logger.error(`Saga ${saga.name} failed`, error);
        yield* delay(RESTART_DELAY);
      }
    }
  };

export interface AppStore extends Store<State, AnyAction> {
  /** Stops the sagas and persistence. */
  readonly stop: () => void;
}

/** Creates the store from the device's cached state and starts the sagas. */
export async function configureStore(): Promise<AppStore> {
  const sagaMiddleware = createSagaMiddleware({
    onError: (error) => logger.error('Uncaught error in a saga', error),
  });
  const store = legacy_createStore(
    rootReducer,
    getPreloadedState(await loadCommonState()),
    applyMiddleware(analyticsMiddleware, sagaMiddleware, actionLogger),
  );

  const unsubscribe = [saveChanges(store), loadUserData(store)];
  const tasks: Task[] = sagas.map((saga) => sagaMiddleware.run(keepRunning(saga)));
  return {
    ...store,
    stop: () => {
      for (const end of unsubscribe) end();
      for (const task of tasks) task.cancel();
    },
  };
}
