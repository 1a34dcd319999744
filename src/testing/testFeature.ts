import { combineReducers, type Reducer } from 'redux';
import { enableBatches } from '@/core/batch';
import type { Slice } from '@/core/defineSlice';
import { toReducers } from '@/core/defineSlice';
import { appSlice } from '@/core/state/app';
import { toastSlice } from '@/core/state/toast';
import type { AnyAction, State } from '@/core/types';
import { resolveCurrentModule } from '@/navigation/state/currentModule';
import { getDefaultSagas } from '@/server/effects/defaultSagas';
import { apiSlice } from '@/server/state/api';
import { authSlice } from '@/server/state/auth';
import { writesSlice } from '@/server/state/writes';
import { createTestStore } from './testService';

/** A signed-in, connected store with these slices, their resources' default sagas and `saga`. */
export function createFeatureStore(slices: readonly Slice[], saga?: () => Generator) {
  const { run, store } = createTestStore();
  const reduceSlices = combineReducers(
    toReducers([apiSlice, appSlice, authSlice, toastSlice, writesSlice, ...slices]),
  );
  store.replaceReducer(
    enableBatches(resolveCurrentModule(reduceSlices as unknown as Reducer<State, AnyAction>)),
  );
  for (const defaultSaga of getDefaultSagas(slices)) run(defaultSaga);
  if (saga) run(saga);
  return store;
}
