import { buildSettings } from '@/core/buildSettings';
import type { NetworkState } from './network';

const LOCALHOST = /^https?:\/\/(localhost|127\.0\.0\.1)\b/;

/** An offline machine can still reach a demo service on localhost. */
async function isLocalServiceReachable(): Promise<boolean> {
  const address = buildSettings.servers.prod?.betapi ?? '';
  if (!LOCALHOST.test(address)) return false;
  return fetch(address, { mode: 'no-cors' }).then(
    () => true,
    () => false,
  );
}

export const getNetworkState = async (): Promise<NetworkState> =>
  navigator.onLine || (await isLocalServiceReachable())
    ? { isConnected: true, type: 'other' }
    : { isConnected: false, type: 'none' };

export function subscribeToNetworkState(listener: (state: NetworkState) => void): () => void {
  const notify = () => getNetworkState().then(listener);
  window.addEventListener('online', notify);
  window.addEventListener('offline', notify);
  notify();
  return () => {
    window.removeEventListener('online', notify);
    window.removeEventListener('offline', notify);
  };
}
