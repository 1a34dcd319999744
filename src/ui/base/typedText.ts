/**
 * Text fields debounce `onChange`, so that searches and validation do not run on every keystroke.
 * Any press, submit or blur of a form field calls `flushTypedText`, so its handler never sees stale
 * text.
 */
interface Pending {
  report: () => void;
  timer: ReturnType<typeof setTimeout>;
}

const pending = new Map<object, Pending>();

/** Cancels a field's pending change. */
export function dropTypedText(field: object): void {
  clearTimeout(pending.get(field)?.timer);
  pending.delete(field);
}

/** Reports every field's pending change immediately. */
export function flushTypedText(): void {
  for (const [field, { report }] of [...pending]) {
    dropTypedText(field);
    report();
  }
}

/** Calls `report` once the field has been idle for `delay` milliseconds. */
export function debounceTypedText(field: object, report: () => void, delay: number): void {
  dropTypedText(field);
  const timer = setTimeout(() => {
    pending.delete(field);
    report();
  }, delay);
  pending.set(field, { report, timer });
}

/** Restarts every field's pending change with a new delay. */
export function postponeTypedText(delay: number): void {
  for (const [field, { report }] of [...pending]) debounceTypedText(field, report, delay);
}
