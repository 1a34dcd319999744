/** Not every browser has the Navigation API. */
const history = 'navigation' in window ? window.navigation : undefined;

/** History entries from before the last page load. */
const earlierEntries = new Set(history?.entries().map(({ key }) => key));
earlierEntries.delete(history?.currentEntry?.key ?? '');

/**
 * After a reload, the history still holds entries from before it. Skips those that would not change
 * the screen, so that "back" always has a visible effect. `changesNothing` receives the current
 * path and the entry's path.
 */
export function skipStaleEntries(changesNothing: (from: string, to: string) => boolean): void {
  let from = '';
  history?.addEventListener('currententrychange', (event) => {
    if (event.from.url) from = new URL(event.from.url).pathname;
  });
  const skip = (event: PopStateEvent) => {
    const isEarlier = earlierEntries.delete(history?.currentEntry?.key ?? '');
    if (!isEarlier || !changesNothing(from, window.location.pathname)) return;
    event.stopImmediatePropagation();
    window.history.back();
  };
  window.addEventListener('popstate', skip, true);
}

/**
 * Calls `onBack` the next time the user presses the browser's back button, and stays on the page. For
 * an overlay that covers every screen. Returns an unsubscribe function.
 */
export function interceptBrowserBack(onBack: () => void): () => void {
  const intercept = (event: PopStateEvent) => {
    event.stopImmediatePropagation();
    window.removeEventListener('popstate', intercept, true);
    window.history.forward();
    onBack();
  };
  window.addEventListener('popstate', intercept, true);
  return () => window.removeEventListener('popstate', intercept, true);
}
