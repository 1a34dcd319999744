import { type ReactNode, useDeferredValue } from 'react';

/** Mounts its children in an interruptible render of their own, so that a screen opens sooner. */
export function Deferred({ children }: { children: ReactNode }) {
  return useDeferredValue(true, false) ? children : null;
}
