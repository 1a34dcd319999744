import { createContext } from 'react';
import type { Animated } from 'react-native';

/** Gives a floating action button's items its opening animation and a way to close it. */
export const FloatingActionsContext = createContext<{
  animation?: Animated.Value;
  close: () => void;
}>({ close: () => {} });

/** A list's `contentInset` that lets its last row scroll clear of the floating button. */
export const FLOATING_BUTTON_INSET = { bottom: 88 };
