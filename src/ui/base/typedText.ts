/**
 * Text fields report after a pause in typing, so that whoever searches or checks is not asked at
 * every letter. Nothing that acts on the text may overtake it: a press anywhere, the end of editing
 * and the return key call `flushTypedText`, and the owners have the whole text in time.
 */
interface Pending {
  report: () => void;
  timer: ReturnType<typeof setTimeout>;
}

const pending = new Map<object, Pending>();

/** Forgets what a field has not reported yet. */
export function dropTypedText(field: object): void {
  clearTimeout(pending.get(field)?.timer);
  pending.delete(field);
}

/** Has every field report at once what it still holds back. */
export function flushTypedText(): void {
  for (const [field, { report }] of [...pending]) {
    dropTypedText(field);
    report();
  }
}

/** Calls `report` when the field has been quiet for `delay` milliseconds. */
export function debounceTypedText(field: object, report: () => void, delay: number): void {
  dropTypedText(field);
  const timer = setTimeout(() => {
    pending.delete(field);
    report();
  }, delay);
  pending.set(field, { report, timer });
}
