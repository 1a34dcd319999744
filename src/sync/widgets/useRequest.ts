import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useSelector, useStore } from 'react-redux';
import { getRequestKey, type RequestOptions } from '@/core/resource/actions';
import type { State } from '@/core/types';
import type { Resource } from '@/server/state/defineResource';

/**
 * Sends `request` whenever the screen gains focus or the request changes, and returns its result.
 * `undefined` sends nothing. With `reuse`, the resource's latest request is not repeated.
 */
export function useRequest<Item, Data>(
  resource: Resource<Item, Data, object>,
  request: RequestOptions | undefined,
  { reuse = false } = {},
) {
  const { dispatch, getState } = useStore<State>();
  const isFocused = useIsFocused();
  const key = request && getRequestKey(request);
  const result = useSelector(resource.createSelectResult(request));
  const send = () => {
    if (request) dispatch(resource.request(request));
  };

  const sendIfNeeded = useEffectEvent(() => {
    const { lastRequest = {} } = resource.select(getState());
    if (!reuse || getRequestKey(lastRequest) !== key || result.status === 'failed') send();
  });
  useEffect(() => {
    if (!isFocused || !key) return;
    // A screen that regains focus first renders with the filter from before it was covered.
    const timer = setTimeout(sendIfNeeded);
    return () => clearTimeout(timer);
  }, [isFocused, key]);

  return { ...result, send };
}
