const handlers: (() => boolean)[] = [];

function pressOnEscape(event: KeyboardEvent): void {
  if (event.key !== 'Escape' || event.repeat || event.defaultPrevented) return;
  handlers.toReversed().some((handler) => handler());
}

/** A browser keeps its back button to itself; the Escape key closes what lies over a page. */
export function subscribeToBackButton(handler: () => boolean): () => void {
  // Above the document, where an open dialog stops the key.
  if (handlers.length === 0) window.addEventListener('keydown', pressOnEscape);
  handlers.push(handler);
  return () => {
    handlers.splice(handlers.indexOf(handler), 1);
    if (handlers.length === 0) window.removeEventListener('keydown', pressOnEscape);
  };
}
