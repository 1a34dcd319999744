import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { subscribe } from '@/core/eventBus';
import { REFRESH_OPEN_RECORD } from '../model/topics';

/**
 * Calls `refresh` once after the app or its connection has been interrupted, as soon as the screen has
 * the focus.
 */
export function useRefreshOpenRecord(refresh: () => void): void {
  const isFocused = useIsFocused();
  const [isOutdated, setIsOutdated] = useState(false);
  useEffect(() => subscribe(REFRESH_OPEN_RECORD, () => setIsOutdated(true)), []);

  const refreshNow = useEffectEvent(refresh);
  useEffect(() => {
    if (!isFocused || !isOutdated) return;
    setIsOutdated(false);
    refreshNow();
  }, [isFocused, isOutdated]);
}
