import { useSyncExternalStore } from 'react';
import { getIntlRevision, subscribeToIntl } from './revision';
import { createIntl } from './useIntl';

const MINUTE = 60_000;

const listeners = new Set<() => void>();
let timer: ReturnType<typeof setTimeout> | undefined;

// One timer for all subscribers, so that they update in a single render.
function scheduleTick(): void {
  timer = setTimeout(
    () => {
      scheduleTick();
      for (const listener of listeners) listener();
    },
    MINUTE - (Date.now() % MINUTE),
  );
}

function subscribe(listener: () => void): () => void {
  if (listeners.size === 0) scheduleTick();
  listeners.add(listener);
  const unsubscribeFromIntl = subscribeToIntl(listener);
  return () => {
    unsubscribeFromIntl();
    listeners.delete(listener);
    if (listeners.size === 0) clearTimeout(timer);
  };
}

let current = { key: '', intl: createIntl() };

function getIntl() {
  const key = `${getIntlRevision()}/${Math.floor(Date.now() / MINUTE)}`;
  if (current.key !== key) current = { key, intl: createIntl() };
  return current.intl;
}

/** `useIntl` for strings that depend on the current time: they are also recomputed every minute. */
export const useTimedIntl = () => useSyncExternalStore(subscribe, getIntl, getIntl);
