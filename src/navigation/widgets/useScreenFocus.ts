import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useLatest } from '@/ui/base/useLatest';

interface ScreenFocusHandlers {
  /** The screen has been hidden by another one, or has gone. */
  onDidBlur?: () => void;
  onDidFocus?: () => void;
}

/** Tells a screen's content when the screen comes to the front and when it leaves it. */
export function useScreenFocus(handlers: ScreenFocusHandlers): void {
  const latest = useLatest(handlers);
  useFocusEffect(
    useCallback(() => {
      latest.current.onDidFocus?.();
      return () => latest.current.onDidBlur?.();
    }, [latest]),
  );
}
