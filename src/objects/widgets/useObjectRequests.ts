import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import type { State } from '@/core/types';
import type { ObjectResource } from '@/server/state/createObjectResource';
import { useRefreshOpenRecord } from '@/sync/widgets/useRefreshOpenRecord';

const REPEAT_INTERVAL = 30_000;

/**
 * Requests the data of some objects, repeats what has failed while the component is mounted, and reads
 * it again after an interruption. Returns a function that requests it again.
 */
export function useObjectRequests(
  objectIds: readonly string[],
  resources: readonly Pick<ObjectResource<unknown>, 'request' | 'schedule' | 'select'>[],
): () => void {
  const { dispatch, getState } = useStore<State>();
  const ids = objectIds.filter(Boolean);
  const request = () => {
    for (const resource of resources) for (const id of ids) dispatch(resource.request(id));
  };

  const requestNow = useEffectEvent(request);
  const repeatFailed = useEffectEvent(() => {
    for (const { schedule, select } of resources) {
      const { failures } = select(getState());
      for (const id of ids) if (failures[id] === 'temporary') dispatch(schedule(id));
    }
  });
  const key = ids.join();
  useEffect(() => {
    if (!key) return;
    requestNow();
    const timer = setInterval(repeatFailed, REPEAT_INTERVAL);
    return () => clearInterval(timer);
  }, [key]);
  useRefreshOpenRecord(() => {
    for (const resource of resources) for (const id of ids) dispatch(resource.schedule(id));
  });
  return request;
}
