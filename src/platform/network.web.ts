import type { NetworkState } from './network';

const readState = (): NetworkState =>
  navigator.onLine ? { isConnected: true, type: 'other' } : { isConnected: false, type: 'none' };

export const getNetworkState = async (): Promise<NetworkState> => readState();

/** Tells the listener the present state, then every change; returns the way to end that. */
export function subscribeToNetworkState(listener: (state: NetworkState) => void): () => void {
  const tell = () => listener(readState());
  window.addEventListener('online', tell);
  window.addEventListener('offline', tell);
  tell();
  return () => {
    window.removeEventListener('online', tell);
    window.removeEventListener('offline', tell);
  };
}
