const stop = (event: Event) => event.stopPropagation();

/** A browser takes the end of a gesture for a press on whatever the gesture began on. */
export function ignorePress(): void {
  window.addEventListener('click', stop, true);
  setTimeout(() => window.removeEventListener('click', stop, true));
}
