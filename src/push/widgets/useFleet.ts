import { useEffect } from 'react';
import { useStore } from 'react-redux';
import type { State } from '@/core/types';
import { objectGroupObjectsResource } from '@/objects/state/objectGroupObjects';
import { objectGroupsResource } from '@/objects/state/objectGroups';
import { objectsResource } from '@/objects/state/objects';
import { requestIfNeeded } from '@/sync/widgets/requestIfNeeded';

const RESOURCES = [objectGroupObjectsResource, objectGroupsResource, objectsResource];

/** Loads the vehicles and their groups, which the user may not have opened yet. */
export function useFleet(isNeeded = true): void {
  const store = useStore<State>();
  useEffect(() => {
    if (isNeeded) requestIfNeeded(store, RESOURCES);
  }, [isNeeded, store]);
}
