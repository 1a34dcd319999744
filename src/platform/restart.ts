import { reloadAppAsync } from 'expo';
import { AppState, TextInput } from 'react-native';

const HALF_A_YEAR = 183 * 86_400_000;

export const restartApp = (): Promise<void> => reloadAppAsync('Requested by the user');

let protections = 0;

/** Prevents restarts that the user has not asked for, until the returned function is called. */
export function protectInput(): () => void {
  protections += 1;
  return () => {
    protections -= 1;
  };
}

const hasInput = () => protections > 0 || Boolean(TextInput.State.currentlyFocusedInput());

/**
 * Hermes keeps the time zone that the app has started in, and only a restart changes it. Calls
 * `restart` when the user returns to the app in another one, unless that would discard their input.
 * Returns an unsubscribe function.
 */
export function watchTimeZone(restart: () => void): () => void {
  const now = Date.now();
  // Unlike `Date`, `Intl` asks the system. Zones with the same time all year need no restart.
  const describe = () => {
    const format = new Intl.DateTimeFormat('en', { timeZoneName: 'short' });
    return format.format(now) + format.format(now + HALF_A_YEAR);
  };
  const atStart = describe();
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active' && !hasInput() && describe() !== atStart) restart();
  });
  return () => subscription.remove();
}
