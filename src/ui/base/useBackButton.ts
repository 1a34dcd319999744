import { useEffect } from 'react';
import { subscribeToBackButton } from '@/platform/backButton';
import { useLatest } from './useLatest';

/**
 * Handles the system back button (Escape in the browser) while `isActive`. Return true to consume
 * the press; otherwise the next handler is called.
 */
export function useBackButton(handler: () => boolean, isActive = true): void {
  const latest = useLatest(handler);
  useEffect(() => {
    if (isActive) return subscribeToBackButton(() => latest.current());
  }, [isActive, latest]);
}
