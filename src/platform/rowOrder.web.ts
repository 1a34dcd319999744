interface ListKeyEvent extends KeyboardEvent {
  currentTarget: HTMLElement;
  target: HTMLElement;
}

function compareByPosition(first: HTMLElement, second: HTMLElement): number {
  const [a, b] = [first.getBoundingClientRect(), second.getBoundingClientRect()];
  return a.top - b.top || a.left - b.left;
}

/** Recycled rows are in the DOM in creation order. These props make Tab follow the visual order. */
export const keepRowOrder: object = {
  onKeyDown: (event: ListKeyEvent) => {
    if (event.key !== 'Tab') return;
    const list = event.currentTarget;
    const stops = [...list.querySelectorAll<HTMLElement>('[tabindex="0"]')].sort(compareByPosition);
    const index = stops.indexOf(event.target);
    if (index < 0) return;
    const next = stops[index + (event.shiftKey ? -1 : 1)];
    if (next) {
      event.preventDefault();
      next.focus();
      return;
    }
    // At either end, let the browser find the next tab stop outside the list.
    list.inert = true;
    setTimeout(() => {
      list.inert = false;
    }, 0);
  },
};
