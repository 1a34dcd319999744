const listeners = new Set<() => void>();
let revision = 0;

/** Increments on every language or unit change. Use it to invalidate cached formatted strings. */
export const getIntlRevision = (): number => revision;

export function subscribeToIntl(listener: () => void): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export function notifyIntlChange(): void {
  revision += 1;
  for (const listener of listeners) listener();
}
