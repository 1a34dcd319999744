const isScroller = (target: EventTarget): target is HTMLElement =>
  target instanceof HTMLElement && getComputedStyle(target).overflowY === 'auto';

function turn(event: WheelEvent) {
  const list = event.composedPath().find(isScroller);
  if (!list || event.ctrlKey) return;
  event.preventDefault();
  list.scrollTop -= event.deltaY;
}

/** For the view around a list that begins at the bottom: it stands on its head, and so would the wheel. */
export const invertedWheel: object = {
  ref: (view: HTMLElement | null) => view?.addEventListener('wheel', turn, { passive: false }),
};
