import type { KeyboardEvent } from 'react';

// An inverted list is flipped by a transform, which would also reverse the mouse wheel and the keys.

const isScroller = (target: EventTarget): target is HTMLElement =>
  target instanceof HTMLElement && getComputedStyle(target).overflowY === 'auto';

function reverseWheel(event: WheelEvent) {
  const list = event.composedPath().find(isScroller);
  if (!list || event.ctrlKey) return;
  event.preventDefault();
  list.scrollTop -= event.deltaY;
}

export const invertedWheel: object = {
  ref: (view: HTMLElement | null) =>
    view?.addEventListener('wheel', reverseWheel, { passive: false }),
};

const LINE = 40;

function reverseKeys(event: KeyboardEvent<HTMLElement>) {
  if (event.altKey || event.ctrlKey || event.metaKey || event.shiftKey) return;
  const list = event.currentTarget;
  const page = list.clientHeight - LINE;
  const distances: Readonly<Record<string, number>> = {
    ' ': page,
    ArrowDown: LINE,
    ArrowUp: -LINE,
    End: list.scrollHeight,
    Home: -list.scrollHeight,
    PageDown: page,
    PageUp: -page,
  };
  const distance = distances[event.key];
  if (!distance) return;
  event.preventDefault();
  list.scrollTop -= distance;
}

export const invertedKeys: object = {
  onKeyDown: reverseKeys,
  // Otherwise a click in the list would leave the keys to the page.
  tabIndex: 0,
};
