import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { subscribe } from '@/core/eventBus';
import { NAVIGATION_PRESSED_WHEN_FOCUSED } from '@/core/topics';
import { useLatest } from '@/ui/base/useLatest';

/** Calls `onPress` when the user presses the focused screen's tab again, usually to scroll to the top. */
export function useTabPress(onPress: () => void): void {
  const latest = useLatest(onPress);
  useFocusEffect(
    useCallback(() => subscribe(NAVIGATION_PRESSED_WHEN_FOCUSED, () => latest.current()), [latest]),
  );
}
