const listeners = new Set<() => void>();
let revision = 0;

/** Counts the changes of language and units: whoever keeps a formatted text compares it. */
export const getIntlRevision = (): number => revision;

export function subscribeToIntl(listener: () => void): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Tells everyone that texts and quantities read differently from now on. */
export function notifyIntlChange(): void {
  revision += 1;
  for (const listener of listeners) listener();
}
