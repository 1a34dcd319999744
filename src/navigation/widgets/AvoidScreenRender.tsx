import { type ReactNode, useLayoutEffect, useState } from 'react';
import { Provider, useStore } from 'react-redux';
import type { State } from '@/core/types';
import { createPausableStore } from '../model/pausableStore';

interface AvoidScreenRenderProps {
  children: ReactNode;
  isFocused: boolean;
}

/** Pauses store updates for a hidden screen, so that it runs no selectors and does not re-render. */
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
