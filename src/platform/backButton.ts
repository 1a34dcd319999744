import { BackHandler } from 'react-native';

/**
 * Calls for every press of the system's back button, the newest handler first; the one that returns
 * true has dealt with the press. Returns the way to end that.
 */
export function subscribeToBackButton(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
