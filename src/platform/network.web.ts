import { settings } from '@/core/settings';
import type { NetworkState } from './network';

const THIS_MACHINE = /^https?:\/\/(localhost|127\.0\.0\.1)\b/;

/** A machine without any network still reaches itself, and with it the demo service. */
async function isServiceHere(): Promise<boolean> {
  const address = settings.servers.prod?.betapi ?? '';
  if (!THIS_MACHINE.test(address)) return false;
  return fetch(address, { mode: 'no-cors' }).then(
    () => true,
    () => false,
  );
}

export const getNetworkState = async (): Promise<NetworkState> =>
  navigator.onLine || (await isServiceHere())
    ? { isConnected: true, type: 'other' }
    : { isConnected: false, type: 'none' };

/** Tells the listener the present state, then every change; returns the way to end that. */
export function subscribeToNetworkState(listener: (state: NetworkState) => void): () => void {
  const tell = () => getNetworkState().then(listener);
  window.addEventListener('online', tell);
  window.addEventListener('offline', tell);
  tell();
  return () => {
    window.removeEventListener('online', tell);
    window.removeEventListener('offline', tell);
  };
}
