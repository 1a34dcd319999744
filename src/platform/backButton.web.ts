const handlers: (() => boolean)[] = [];

function pressOnEscape(event: KeyboardEvent): void {
  if (event.key !== 'Escape' || event.repeat || event.defaultPrevented) return;
  handlers.toReversed().some((handler) => handler());
}

/** A page cannot intercept the browser's back button, so Escape closes overlays instead. */
export function subscribeToBackButton(handler: () => boolean): () => void {
  // Listens on the window, so that an open dialog can stop the event at the document.
  if (handlers.length === 0) window.addEventListener('keydown', pressOnEscape);
  handlers.push(handler);
  return () => {
    handlers.splice(handlers.indexOf(handler), 1);
    if (handlers.length === 0) window.removeEventListener('keydown', pressOnEscape);
  };
}
