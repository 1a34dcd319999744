import { useEffect } from 'react';

// What stands in for React Navigation in components that are tested without a navigator.

let isFocused = true;

/** Takes effect at the next render. */
export function setIsFocused(value: boolean): void {
  isFocused = value;
}

export const useIsFocused = () => isFocused;

export function useFocusEffect(effect: () => undefined | (() => void)): void {
  const isActive = useIsFocused();
  useEffect(() => (isActive ? effect() : undefined), [effect, isActive]);
}
