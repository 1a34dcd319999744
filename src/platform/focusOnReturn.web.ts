import { type Ref, useLayoutEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';

/** Whoever works with the keyboard goes on where he left a screen: the ref belongs to its frame. */
export function useFocusOnReturn(isShown: boolean): Ref<ViewInstance> {
  const frame = useRef<ViewInstance>(null);
  const kept = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    if (!isShown) return;
    if (document.activeElement === document.body) kept.current?.focus({ preventScroll: true });
    return () => {
      const element = document.activeElement;
      const isInside = (frame.current as unknown as HTMLElement | null)?.contains(element);
      // A text field would bring up the keyboard of a phone.
      const isKept = element instanceof HTMLElement && !element.matches('input, textarea');
      kept.current = isInside && isKept ? element : null;
    };
  }, [isShown]);
  return frame;
}
