import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { AnyAction, State } from '@/core/types';

interface Loadable {
  readonly request: () => AnyAction;
  readonly selectIsKnown: (state: State) => boolean;
}

/** Requests a resource that another module normally loads, unless it has been loaded already. */
export function useLoadIfUnknown({ request, selectIsKnown }: Loadable): void {
  const dispatch = useDispatch();
  const isKnown = useSelector(selectIsKnown);
  useEffect(() => {
    if (!isKnown) dispatch(request());
  }, [dispatch, isKnown, request]);
}
