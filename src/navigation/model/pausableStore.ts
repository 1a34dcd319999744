import type { Store } from 'redux';
import type { State } from '@/core/types';

export interface PausableStore extends Store<State> {
  readonly pause: () => void;
  /** Notifies the subscribers, so that they catch up. */
  readonly resume: () => void;
}

/** A view of the store whose state is frozen while it is paused. Dispatching still works. */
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
