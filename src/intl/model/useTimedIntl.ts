import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { getIntlRevision, subscribeToIntl } from './revision';
import { createIntl } from './useIntl';

const MINUTE = 60_000;

const listeners = new Set<() => void>();
let timer: ReturnType<typeof setTimeout> | undefined;
let appState: { remove: () => void } | undefined;

// One timer for all subscribers, so that they update in a single render.
function tick(): void {
  clearTimeout(timer);
  timer = setTimeout(tick, MINUTE - (Date.now() % MINUTE));
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void): () => void {
  if (listeners.size === 0) {
    tick();
    // Android's timers stand still while the device sleeps.
    appState = AppState.addEventListener('change', tick);
  }
  listeners.add(listener);
  const unsubscribeFromIntl = subscribeToIntl(listener);
  return () => {
    unsubscribeFromIntl();
    listeners.delete(listener);
    if (listeners.size > 0) return;
    clearTimeout(timer);
    appState?.remove();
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
