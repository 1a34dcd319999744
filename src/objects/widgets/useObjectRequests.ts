import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import type { State } from '@/core/types';
import { type ObjectResource, REPEAT_INTERVAL } from '@/server/state/createObjectResource';
import { useRefreshOpenRecord } from '@/sync/widgets/useRefreshOpenRecord';

/**
 * Requests the data of some objects, repeats what has failed while the screen is visible, and reads
 * it again after an interruption. Returns a function that requests it again.
 */
export function useObjectRequests(
  objectIds: readonly string[],
  resources: readonly Pick<ObjectResource<unknown>, 'request' | 'schedule' | 'select'>[],
): () => void {
  const { dispatch, getState } = useStore<State>();
  const isFocused = useIsFocused();
  const ids = objectIds.filter(Boolean);
  const request = () => {
    for (const resource of resources) for (const id of ids) dispatch(resource.request(id));
  };

  const requestNow = useEffectEvent(request);
  const repeatFailed = useEffectEvent(() => {
    for (const { schedule, select } of resources) {
      const { failures } = select(getState());
      for (const id of ids) if ((failures[id] ?? Infinity) <= Date.now()) dispatch(schedule(id));
    }
  });
  const key = ids.join();
  useEffect(() => {
    if (key) requestNow();
  }, [key]);
  useEffect(() => {
    // The store of a hidden screen is paused, so its failures would never end.
    if (!key || !isFocused) return;
    repeatFailed();
    const timer = setInterval(repeatFailed, REPEAT_INTERVAL);
    return () => clearInterval(timer);
  }, [key, isFocused]);
  useRefreshOpenRecord(() => {
    for (const resource of resources) for (const id of ids) dispatch(resource.schedule(id));
  });
  return request;
}
