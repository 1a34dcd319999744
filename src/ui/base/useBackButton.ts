import { useEffect } from 'react';
import { subscribeToBackButton } from '@/platform/backButton';
import { useLatest } from './useLatest';

/**
 * Takes over the system's back button while `isActive`; in the browser that is the Escape key. The
 * handler returns true when it has dealt with the press, else the next one is asked.
 */
export function useBackButton(handler: () => boolean, isActive = true): void {
  const latest = useLatest(handler);
  useEffect(() => {
    if (isActive) return subscribeToBackButton(() => latest.current());
  }, [isActive, latest]);
}
