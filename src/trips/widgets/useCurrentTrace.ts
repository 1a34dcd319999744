import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { hasObjectViewTrackControlFlag } from '@/account/model/recordPermissions';
import { selectTrackingDataHidden } from '@/account/state/settings';
import type { State } from '@/core/types';
import { selectObjectsData } from '@/objects/state/enrichedObjects';
import type { Position } from '@/vocabulary/basics';
import { isValidPosition } from '@/vocabulary/positions';
import { createSelectCurrentTracePositions, requestCurrentTrace } from '../state/currentTrace';
import { useOnObjectMove } from './useOnObjectMove';

/** The line of the object's drive in progress. It is fetched on focus and follows the object. */
export function useCurrentTrace(objectId: string): readonly Position[] {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const canTrace = useSelector((state: State) => {
    const object = selectObjectsData(state)[objectId];
    return (
      hasObjectViewTrackControlFlag(object) &&
      isValidPosition(object?.position) &&
      !selectTrackingDataHidden(state)
    );
  });
  useEffect(() => {
    if (canTrace && isFocused) dispatch(requestCurrentTrace(objectId));
  }, [canTrace, dispatch, isFocused, objectId]);
  useOnObjectMove(objectId, () => {
    if (canTrace) dispatch(requestCurrentTrace(objectId));
  });
  return useSelector(createSelectCurrentTracePositions(objectId));
}
