import NetInfo, { type NetInfoState, NetInfoStateType } from '@react-native-community/netinfo';

export interface NetworkState {
  isConnected: boolean;
  type: string;
}

// A connection is enough: the next request shows whether the server is reachable.
NetInfo.configure({ reachabilityShouldRun: () => false });

// Not `isConnected`, which is false for an unknown type. Android 11 sometimes reports nothing else for
// as long as the app runs.
const toNetworkState = ({ type }: NetInfoState): NetworkState => ({
  isConnected: type !== NetInfoStateType.none,
  type,
});

// Not `refresh`, which also reads the Wi-Fi's name. Android records that as an access to the location.
export const getNetworkState = async (): Promise<NetworkState> =>
  toNetworkState(await NetInfo.fetch());

/**
 * Calls the listener with the current state, then on every change. Returns an unsubscribe function.
 */
export function subscribeToNetworkState(listener: (state: NetworkState) => void): () => void {
  let last: NetworkState | undefined;
  return NetInfo.addEventListener((details) => {
    const state = toNetworkState(details);
    if (last?.isConnected === state.isConnected && last.type === state.type) return;
    last = state;
    listener(state);
  });
}
