import { changeAppNetworkIsConnected, changeAppNetworkType } from '@/core/state/app';
import type { State } from '@/core/types';
import { localizeIntl, selectIntlIsConfigured } from '@/intl/state/intl';
import { getNetworkState } from '@/platform/network';
import { configureApi } from '@/server/state/api';
import { observeStore } from './observeStore';
import { type AppStore, configureStore } from './store';

/** Resolves when the selector says yes. */
const waitFor = (store: AppStore, selector: (state: State) => boolean): Promise<void> =>
  new Promise((resolve) => {
    const unsubscribe = observeStore(store, selector, (isReached) => {
      if (!isReached) return;
      resolve();
      // The first check runs before `unsubscribe` is there.
      queueMicrotask(() => unsubscribe());
    });
  });

/** Brings up all that the first screen needs: the store, the network's state, language and units. */
export async function startApp(): Promise<AppStore> {
  // Asked first: if this fails, no store is left behind whose workflows go on unseen.
  const { isConnected, type } = await getNetworkState();
  const store = await configureStore();
  store.dispatch(configureApi());
  store.dispatch(changeAppNetworkIsConnected(isConnected));
  store.dispatch(changeAppNetworkType(type));
  store.dispatch(localizeIntl());
  await waitFor(store, selectIntlIsConfigured);
  return store;
}
