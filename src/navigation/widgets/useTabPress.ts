import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { subscribe } from '@/core/eventBus';
import { NAVIGATION_PRESSED_WHEN_FOCUSED } from '@/core/topics';
import { useLatest } from '@/ui/base/useLatest';

/** Tells the screen in sight that the user has pressed its tab once more: as a rule he wants to its top. */
export function useTabPress(onPress: () => void): void {
  const latest = useLatest(onPress);
  useFocusEffect(
    useCallback(() => subscribe(NAVIGATION_PRESSED_WHEN_FOCUSED, () => latest.current()), [latest]),
  );
}
