import { useState } from 'react';
import { Animated } from 'react-native';

/** Importing React Native's own hook would put all of react-native-web into the browser bundle. */
export function useAnimatedValue(initialValue: number): Animated.Value {
  const [value] = useState(() => new Animated.Value(initialValue));
  return value;
}
