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

const startTime = Date.now();
// Unlike `Date`, `Intl` asks the system. Zones with the same time all year need no restart.
function describeTimeZone(): string {
  const format = new Intl.DateTimeFormat('en', { timeZoneName: 'short' });
  return format.format(startTime) + format.format(startTime + HALF_A_YEAR);
}
const initialTimeZone = describeTimeZone();

/**
 * Hermes keeps the time zone that the app has started in, and only a restart changes it. Calls
 * `restart` now or when the user returns to the app if that is no longer the system's, unless this
 * would discard their input. Returns an unsubscribe function.
 */
export function watchTimeZone(restart: () => void): () => void {
  const check = () => {
    if (!hasInput() && describeTimeZone() !== initialTimeZone) restart();
  };
  check();
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') check();
  });
  return () => subscription.remove();
}
