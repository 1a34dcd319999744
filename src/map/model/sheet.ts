export type SheetStop = 'compact' | 'full' | 'hidden';

/** On screens this wide the sheet is a panel at the left, and the map stays usable beside it. */
const MIN_WIDTH_FOR_PANEL = 700;
export const PANEL_WIDTH = 400;

export const hasSidePanel = (screenWidth: number): boolean => screenWidth >= MIN_WIDTH_FOR_PANEL;

/** How far ahead the release velocity is projected. */
const FLING_SECONDS = 0.15;
/** Shorter drags are slips of the finger. */
const MIN_DRAG = 24;
/** In pixels per second. */
const MIN_FLICK = 300;

export const getStopBelow = (stop: SheetStop): SheetStop =>
  stop === 'full' ? 'compact' : 'hidden';

/** A drag moves the sheet by one stop, unless it was very short or the finger flicked back. */
export function getStopAfterDrag(
  stop: SheetStop,
  { translationY, velocityY }: { translationY: number; velocityY: number },
): SheetStop {
  const distance = translationY + velocityY * FLING_SECONDS;
  const isFlickedBack = translationY * velocityY < 0 && Math.abs(velocityY) > MIN_FLICK;
  if (isFlickedBack || Math.abs(distance) < MIN_DRAG) return stop;
  return distance < 0 ? 'full' : getStopBelow(stop);
}
