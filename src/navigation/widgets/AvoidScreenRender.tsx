import { type ReactNode, useLayoutEffect, useState } from 'react';
import { Provider, useStore } from 'react-redux';
import type { State } from '@/core/types';
import { createPausableStore } from '../model/pausableStore';

interface AvoidScreenRenderProps {
  children: ReactNode;
  isFocused: boolean;
}

/**
 * A hidden screen sees the store stand still, so nothing is worked out or drawn for it. It catches up
 * before it is seen again.
 */
export function AvoidScreenRender({ children, isFocused }: AvoidScreenRenderProps) {
  const store = useStore<State>();
  const [screenStore] = useState(() => createPausableStore(store));
  useLayoutEffect(() => {
    if (!isFocused) return;
    screenStore.resume();
    return screenStore.pause;
  }, [isFocused, screenStore]);
  return <Provider store={screenStore}>{children}</Provider>;
}
