import { type Ref, useLayoutEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';

/**
 * Restores the keyboard focus when the user returns to a screen. Attach the ref to the screen's
 * container.
 */
export function useFocusOnReturn(isShown: boolean): Ref<ViewInstance> {
  const frame = useRef<ViewInstance>(null);
  const lastFocused = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    if (!isShown) return;
    if (document.activeElement === document.body)
      lastFocused.current?.focus({ preventScroll: true });
    return () => {
      const element = document.activeElement;
      const isInside = frame.current instanceof HTMLElement && frame.current.contains(element);
      // Focusing a text field would open a phone's keyboard.
      const isRestorable = element instanceof HTMLElement && !element.matches('input, textarea');
      lastFocused.current = isInside && isRestorable ? element : null;
    };
  }, [isShown]);
  return frame;
}
