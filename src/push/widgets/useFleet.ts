import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { requestObjectGroupObjects } from '@/objects/state/objectGroupObjects';
import { requestObjectGroups } from '@/objects/state/objectGroups';
import { requestObjects } from '@/objects/state/objects';

/** Loads the vehicles and their groups, which the user may not have opened yet. */
export function useFleet(isNeeded = true): void {
  const dispatch = useDispatch();
  useEffect(() => {
    if (!isNeeded) return;
    dispatch(requestObjectGroupObjects());
    dispatch(requestObjectGroups());
    dispatch(requestObjects());
  }, [dispatch, isNeeded]);
}
