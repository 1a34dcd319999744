import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import type { State } from '@/core/types';
import { selectObjectsData } from '@/objects/state/enrichedObjects';
import { useThrottle } from '@/ui/base/useThrottle';
import { getPositionString } from '@/vocabulary/positions';

const THROTTLE_DELAY = 15_000;

/** Calls `onMove`, throttled, when the object reaches a new position while the screen has focus. */
export function useOnObjectMove(objectId: string, onMove: () => void): void {
  const isFocused = useIsFocused();
  const position = useSelector((state: State) =>
    getPositionString(selectObjectsData(state)[objectId]?.position),
  );
  const previous = useRef(position);
  const report = useThrottle(() => {
    if (isFocused) onMove();
  }, THROTTLE_DELAY);

  useEffect(() => {
    if (position && position !== previous.current) report();
    previous.current = position;
  }, [position, report]);
}
