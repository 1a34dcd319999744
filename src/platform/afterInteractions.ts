const LONGEST_WAIT = 500;

/**
 * Runs a task when the screen has settled: as soon as nothing else is to be done, and soon in any
 * case, since an animation may never end. Returns the way to call it off.
 */
export function afterInteractions(task: () => void): () => void {
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(task, 0);
    return () => clearTimeout(timer);
  }
  const request = requestIdleCallback(task, { timeout: LONGEST_WAIT });
  return () => cancelIdleCallback(request);
}
