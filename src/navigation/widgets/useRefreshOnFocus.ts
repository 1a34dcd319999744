import { useThrottle } from '@/ui/base/useThrottle';
import { useScreenFocus } from './useScreenFocus';

/** The live channel delivers changes, so a full refetch is rarely needed. */
const REFRESH_THROTTLE_DELAY = 600_000;

/** Calls `refresh` when the screen first gains focus, and on later focus, throttled. */
export function useRefreshOnFocus(refresh: () => void): void {
  const throttled = useThrottle(refresh, REFRESH_THROTTLE_DELAY);
  // A hidden screen waits for its next focus.
  useScreenFocus({ onDidBlur: throttled.skip, onDidFocus: throttled });
}
