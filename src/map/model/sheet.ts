import type { PanRelease } from '@/platform/panTypes';

export type SheetStop = 'compact' | 'full' | 'hidden';

/** On screens this wide the sheet is a panel at the left, and the map stays usable beside it. */
const MIN_WIDTH_FOR_PANEL = 700;
export const PANEL_WIDTH = 400;

export const hasSidePanel = (screenWidth: number): boolean => screenWidth >= MIN_WIDTH_FOR_PANEL;

/** How far ahead the release velocity is projected. */
const FLING_SECONDS = 0.15;
/** A slip of the finger must not clear the selection. */
const MIN_DRAG_TO_HIDE = 24;
/** In pixels per second. */
const MIN_FLICK = 300;

export const getStopBelow = (stop: SheetStop): SheetStop =>
  stop === 'full' ? 'compact' : 'hidden';

/** A drag moves the sheet by one stop, unless the finger flicked back. */
export function getStopAfterDrag(
  stop: SheetStop,
  { translation, velocity }: PanRelease,
): SheetStop {
  const distance = translation + velocity * FLING_SECONDS;
  const isFlickedBack = translation * velocity < 0 && Math.abs(velocity) > MIN_FLICK;
  if (isFlickedBack) return stop;
  if (distance < 0) return 'full';
  return stop === 'compact' && distance < MIN_DRAG_TO_HIDE ? stop : getStopBelow(stop);
}
