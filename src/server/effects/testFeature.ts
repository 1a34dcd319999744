/*
 * Builds a Redux test store whose reducer joins the shared slices with a feature's own, then
 * starts the feature's saga on it.
 */
import { combineReducers, type Reducer } from 'redux';
import type { AnyAction, State } from '@/core/types';
import { appReducer } from '@/sync/state/app';
import { toastReducer } from '@/sync/state/toast';
import { apiReducer } from '../state/api';
import { authReducer } from '../state/auth';
import { writesReducer } from '../state/writes';
import { createTestStore } from './testService';

/** A store, signed in and connected, with a feature's own slices and its workflow. */
export function createFeatureStore(slices: object, workflow: () => Generator) {
  const { run, store } = createTestStore();
  // The feature's slices are spread last, so one with the same key as a shared slice replaces it.
  const reduceSlices = combineReducers({
    ...apiReducer,
    ...appReducer,
    ...authReducer,
    ...toastReducer,
    ...writesReducer,
    ...slices,
  });
  // This comes before the workflow runs, so its first `select` already finds the initial state of
  // the slices.
  store.replaceReducer(reduceSlices as unknown as Reducer<State, AnyAction>);
  run(workflow);
  return store;
}
