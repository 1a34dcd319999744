import { BackHandler } from 'react-native';

/**
 * Handles the hardware back button. The latest handler runs first, and returns true to consume the
 * press. Returns an unsubscribe function.
 */
export function subscribeToBackButton(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
