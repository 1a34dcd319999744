import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useLatest } from '@/ui/base/useLatest';

interface ScreenFocusHandlers {
  /** Also called when the screen unmounts. */
  onDidBlur?: () => void;
  onDidFocus?: () => void;
}

/** Calls the latest handlers when the enclosing screen gains or loses focus. */
export function useScreenFocus(handlers: ScreenFocusHandlers): void {
  const latest = useLatest(handlers);
  useFocusEffect(
    useCallback(() => {
      latest.current.onDidFocus?.();
      return () => latest.current.onDidBlur?.();
    }, [latest]),
  );
}
