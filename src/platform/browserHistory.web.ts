/** Not every browser tells them. */
const history = window.navigation as Navigation | undefined;

/** What the page has left in the tab's history before it was loaded this time. */
const earlierEntries = new Set(history?.entries().map(({ key }) => key));
earlierEntries.delete(history?.currentEntry?.key ?? '');

/**
 * After a reload the browser's buttons lead to entries of the time before. One that changes nothing
 * is passed by: whoever presses "back" wants to see something happen. The answer is given on the path
 * that was shown and the one of the entry.
 */
export function passEarlierEntries(changesNothing: (from: string, to: string) => boolean): void {
  let from = '';
  history?.addEventListener('currententrychange', (event) => {
    if (event.from.url) from = new URL(event.from.url).pathname;
  });
  const pass = (event: PopStateEvent) => {
    const isEarlier = earlierEntries.delete(history?.currentEntry?.key ?? '');
    if (!isEarlier || !changesNothing(from, window.location.pathname)) return;
    event.stopImmediatePropagation();
    window.history.back();
  };
  window.addEventListener('popstate', pass, true);
}
