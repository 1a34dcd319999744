import { useContext, useEffect } from 'react';
import { subscribeToBackButton } from '@/platform/backButton';
import { ScreenFocusContext } from '@/ui/layout/ScreenFocusContext';
import { useLatest } from './useLatest';

/**
 * Handles the system back button (Escape in the browser) while `isActive` and the screen has focus.
 * Return true to consume the press; otherwise the next handler is called.
 */
export function useBackButton(handler: () => boolean, isActive = true): void {
  const latest = useLatest(handler);
  const isListening = useContext(ScreenFocusContext) && isActive;
  useEffect(() => {
    if (isListening) return subscribeToBackButton(() => latest.current());
  }, [isListening, latest]);
}
