import type { Store } from 'redux';
import type { State } from '@/core/types';

export interface PausableStore extends Store<State> {
  readonly pause: () => void;
  /** Tells the listeners what they have missed. */
  readonly resume: () => void;
}

/** The same store for those who may not hear of its changes for a while. Actions always reach it. */
export function createPausableStore(store: Store<State>): PausableStore {
  const listeners = new Set<() => void>();
  let pausedState: State | undefined;
  return {
    ...store,
    getState: () => pausedState ?? store.getState(),
    subscribe: (listener) => {
      listeners.add(listener);
      const unsubscribe = store.subscribe(() => {
        if (!pausedState) listener();
      });
      return () => {
        listeners.delete(listener);
        unsubscribe();
      };
    },
    pause: () => {
      pausedState = store.getState();
    },
    resume: () => {
      pausedState = undefined;
      for (const listener of listeners) listener();
    },
  };
}
