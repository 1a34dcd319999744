import { changeAppNetworkIsConnected, changeAppNetworkType } from '@/core/state/app';
import type { State } from '@/core/types';
import { localizeIntl, selectIntlIsConfigured } from '@/intl/state/intl';
import { getNetworkState } from '@/platform/network';
import { observeStore } from './observeStore';
import { type AppStore, configureStore } from './store';

/** Resolves once the selector returns true. */
const waitFor = (store: AppStore, selector: (state: State) => boolean): Promise<void> =>
  new Promise((resolve) => {
    const unsubscribe = observeStore(store, selector, (isReached) => {
      if (!isReached) return;
      resolve();
      // The first check runs before `unsubscribe` is assigned.
      queueMicrotask(() => unsubscribe());
    });
  });

/** Prepares what the first screen needs: the store, the network state, language and units. */
export async function startApp(): Promise<AppStore> {
  // Read first, so that a failure leaves no store behind with its sagas still running.
  const { isConnected, type } = await getNetworkState();
  const store = await configureStore();
  store.dispatch(changeAppNetworkIsConnected(isConnected));
  store.dispatch(changeAppNetworkType(type));
  store.dispatch(localizeIntl());
  await waitFor(store, selectIntlIsConfigured);
  return store;
}
