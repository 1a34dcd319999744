import { createContext } from 'react';
import type { Animated } from 'react-native';

/** What a floating action button tells its items: how far it is open, and how to close it. */
export const FloatingActionsContext = createContext<{
  animation?: Animated.Value;
  close: () => void;
}>({ close: () => {} });
