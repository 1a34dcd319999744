/**
 * Text fields report after a pause in typing, so that whoever searches or checks is not asked at
 * every letter. Nothing that acts on the text may overtake it: a press anywhere, the end of editing
 * and the return key call `deliverTypedText`, and the owners have the whole text in time.
 */
interface Waiting {
  report: () => void;
  timer: ReturnType<typeof setTimeout>;
}

const waiting = new Map<object, Waiting>();

/** Forgets what a field has not reported yet. */
export function dropTypedText(field: object): void {
  clearTimeout(waiting.get(field)?.timer);
  waiting.delete(field);
}

/** Has every field report at once what it still holds back. */
export function deliverTypedText(): void {
  for (const [field, { report }] of [...waiting]) {
    dropTypedText(field);
    report();
  }
}

/** Calls `report` when the field has been quiet for `delay` milliseconds. */
export function reportAfterPause(field: object, report: () => void, delay: number): void {
  dropTypedText(field);
  const timer = setTimeout(() => {
    waiting.delete(field);
    report();
  }, delay);
  waiting.set(field, { report, timer });
}
