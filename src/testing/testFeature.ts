import { combineReducers, type Reducer } from 'redux';
import type { Slice } from '@/core/defineSlice';
import { toReducers } from '@/core/defineSlice';
import { appSlice } from '@/core/state/app';
import { toastSlice } from '@/core/state/toast';
import type { AnyAction, State } from '@/core/types';
import { resolveCurrentModule } from '@/navigation/state/currentModule';
import { apiSlice } from '@/server/state/api';
import { authSlice } from '@/server/state/auth';
import { writesSlice } from '@/server/state/writes';
import { createTestStore } from './testService';

/** A store, signed in and connected, with a feature's own slices and its saga. */
export function createFeatureStore(slices: readonly Slice[] | object, saga?: () => Generator) {
  const { run, store } = createTestStore();
  const reduceSlices = combineReducers({
    ...toReducers([apiSlice, appSlice, authSlice, writesSlice]),
    ...(Array.isArray(slices) ? undefined : slices),
    ...Object.fromEntries(
      [toastSlice, ...(Array.isArray(slices) ? slices : [])].map(({ name, reducer }) => [
        name,
        reducer,
      ]),
    ),
  });
  store.replaceReducer(resolveCurrentModule(reduceSlices as unknown as Reducer<State, AnyAction>));
  if (saga) run(saga);
  return store;
}
