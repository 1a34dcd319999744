import { enableBatches } from '@/core/batch';
import type { Slice } from '@/core/defineSlice';
import { combineSlices } from '@/core/defineSlice';
import { appSlice } from '@/core/state/app';
import { toastSlice } from '@/core/state/toast';
import { resolveCurrentModule } from '@/navigation/state/currentModule';
import { getDefaultSagas } from '@/server/effects/defaultSagas';
import { apiSlice } from '@/server/state/api';
import { authSlice } from '@/server/state/auth';
import { writesSlice } from '@/server/state/writes';
import { createTestStore } from './testService';

/** A signed-in, connected store with these slices, their resources' default sagas and `saga`. */
export function createFeatureStore(slices: readonly Slice[], saga?: () => Generator) {
  const { run, store } = createTestStore();
  const reduceSlices = combineSlices([
    apiSlice,
    appSlice,
    authSlice,
    toastSlice,
    writesSlice,
    ...slices,
  ]);
  store.replaceReducer(enableBatches(resolveCurrentModule(reduceSlices)));
  for (const defaultSaga of getDefaultSagas(slices)) run(defaultSaga);
  if (saga) run(saga);
  return store;
}
