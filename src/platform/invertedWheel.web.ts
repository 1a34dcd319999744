const isScroller = (target: EventTarget): target is HTMLElement =>
  target instanceof HTMLElement && getComputedStyle(target).overflowY === 'auto';

function reverseWheel(event: WheelEvent) {
  const list = event.composedPath().find(isScroller);
  if (!list || event.ctrlKey) return;
  event.preventDefault();
  list.scrollTop -= event.deltaY;
}

/** An inverted list is flipped by a transform, which would also reverse the mouse wheel. */
export const invertedWheel: object = {
  ref: (view: HTMLElement | null) =>
    view?.addEventListener('wheel', reverseWheel, { passive: false }),
};
