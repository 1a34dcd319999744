import { useEffect } from 'react';
import { useStore } from 'react-redux';
import type { State } from '@/core/types';
import type { ObjectResource } from '@/server/state/createObjectResource';

const REPEAT_INTERVAL = 30_000;

/**
 * Requests an object's data, and repeats what has failed while the component is mounted. Pass a
 * constant list of resources.
 */
export function useObjectRequests(
  objectId: string,
  resources: readonly Pick<ObjectResource<unknown>, 'request' | 'schedule' | 'select'>[],
): void {
  const store = useStore<State>();
  useEffect(() => {
    if (!objectId) return;
    for (const { request } of resources) store.dispatch(request(objectId));
    const timer = setInterval(() => {
      for (const { schedule, select } of resources) {
        const { failures } = select(store.getState());
        if (failures[objectId] === 'temporary') store.dispatch(schedule(objectId));
      }
    }, REPEAT_INTERVAL);
    return () => clearInterval(timer);
  }, [objectId, resources, store]);
}
