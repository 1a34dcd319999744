import { combineReducers, type Reducer } from 'redux';
import type { Slice } from '@/core/defineSlice';
import { toReducers } from '@/core/defineSlice';
import { appSlice } from '@/core/state/app';
import { toastSlice } from '@/core/state/toast';
import type { AnyAction, State } from '@/core/types';
import { apiSlice } from '@/server/state/api';
import { authSlice } from '@/server/state/auth';
import { writesReducer } from '@/server/state/writes';
import { createTestStore } from './testService';

/** A store, signed in and connected, with a feature's own slices and its saga. */
export function createFeatureStore(slices: readonly Slice[] | object, saga: () => Generator) {
  const { run, store } = createTestStore();
  const reduceSlices = combineReducers({
    ...toReducers([apiSlice, appSlice, authSlice]),
    ...writesReducer,
    ...(Array.isArray(slices) ? undefined : slices),
    ...Object.fromEntries(
      [toastSlice, ...(Array.isArray(slices) ? slices : [])].map(({ name, reducer }) => [
        name,
        reducer,
      ]),
    ),
  });
  store.replaceReducer(reduceSlices as unknown as Reducer<State, AnyAction>);
  run(saga);
  return store;
}
