export type SheetStop = 'compact' | 'full' | 'hidden';

/** On screens this wide the sheet is a panel at the left, and the map stays usable beside it. */
const MIN_WIDTH_FOR_PANEL = 700;
export const PANEL_WIDTH = 400;

export const hasSidePanel = (screenWidth: number): boolean => screenWidth >= MIN_WIDTH_FOR_PANEL;

/** How far ahead the release velocity is projected. */
const FLING_SECONDS = 0.15;
/** Shorter drags are slips of the finger. */
const MIN_DRAG = 24;

/** A drag moves the sheet by one stop, in the direction that the finger was heading. */
export function getStopAfterDrag(
  stop: SheetStop,
  { translationY, velocityY }: { translationY: number; velocityY: number },
): SheetStop {
  const distance = translationY + velocityY * FLING_SECONDS;
  if (Math.abs(distance) < MIN_DRAG) return stop;
  return distance < 0 ? 'full' : getStopBelow(stop);
}

export const getStopBelow = (stop: SheetStop): SheetStop =>
  stop === 'full' ? 'compact' : 'hidden';
