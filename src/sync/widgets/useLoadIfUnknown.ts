import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { State } from '@/core/types';
import type { Resource } from '@/server/state/defineResource';
import { requestIfNeeded } from './requestIfNeeded';

/** Requests a resource that another module normally loads, unless it has been loaded already. */
export function useLoadIfUnknown(resource: Resource): void {
  const store = useStore<State>();
  const isKnown = useSelector(resource.selectIsKnown);
  useEffect(() => {
    if (!isKnown) requestIfNeeded(store, [resource]);
  }, [isKnown, resource, store]);
}
