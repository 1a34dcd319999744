const stop = (event: Event) => event.stopPropagation();

/** Browsers fire a click on the element where a gesture started; this swallows it. */
export function ignorePress(): void {
  window.addEventListener('click', stop, true);
  setTimeout(() => window.removeEventListener('click', stop, true));
}
