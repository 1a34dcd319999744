import { combineReducers, type Reducer } from 'redux';
import { appReducer } from '@/core/state/app';
import { toastReducer } from '@/core/state/toast';
import type { AnyAction, State } from '@/core/types';
import { apiReducer } from '@/server/state/api';
import { authReducer } from '@/server/state/auth';
import { writesReducer } from '@/server/state/writes';
import { createTestStore } from './testService';

/** A store, signed in and connected, with a feature's own slices and its workflow. */
export function createFeatureStore(slices: object, workflow: () => Generator) {
  const { run, store } = createTestStore();
  const reduceSlices = combineReducers({
    ...apiReducer,
    ...appReducer,
    ...authReducer,
    ...toastReducer,
    ...writesReducer,
    ...slices,
  });
  store.replaceReducer(reduceSlices as unknown as Reducer<State, AnyAction>);
  run(workflow);
  return store;
}
