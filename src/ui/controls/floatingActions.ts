import { createContext } from 'react';
import type { Animated } from 'react-native';

/** Gives a floating action button's items its opening animation and a way to close it. */
export const FloatingActionsContext = createContext<{
  animation?: Animated.Value;
  close: () => void;
}>({ close: () => {} });
