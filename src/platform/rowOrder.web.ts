interface ListKeyEvent extends KeyboardEvent {
  currentTarget: HTMLElement;
  target: HTMLElement;
}

function compareByPlace(first: HTMLElement, second: HTMLElement): number {
  const [a, b] = [first.getBoundingClientRect(), second.getBoundingClientRect()];
  return a.top - b.top || a.left - b.left;
}

/**
 * For the view around a list whose rows are reused: they lie in the page in the order in which they
 * were made. The Tab key walks through them as they are seen.
 */
export const keepRowOrder: object = {
  onKeyDown: (event: ListKeyEvent) => {
    if (event.key !== 'Tab') return;
    const list = event.currentTarget;
    const stops = [...list.querySelectorAll<HTMLElement>('[tabindex="0"]')].sort(compareByPlace);
    const place = stops.indexOf(event.target);
    if (place < 0) return;
    const next = stops[place + (event.shiftKey ? -1 : 1)];
    if (next) {
      event.preventDefault();
      next.focus();
      return;
    }
    // At either end the browser looks for the next stop, but not among the rows.
    list.inert = true;
    setTimeout(() => {
      list.inert = false;
    }, 0);
  },
};
