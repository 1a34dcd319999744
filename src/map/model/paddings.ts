import type { EdgePadding } from '@/platform/map/types';
import { hasSidePanel, PANEL_WIDTH } from './sheet';

/** Leaves room for half a vehicle's label, and on the right also for the map's buttons. */
export const DETAIL_EDGE_PADDING: EdgePadding = { bottom: 50, left: 70, right: 90, top: 50 };

const EDGE_PADDING: EdgePadding = { bottom: 80, left: 50, right: 50, top: 150 };

/** Keeps the main map's fits clear of the search bar and, if it is open, the sheet. */
export function getEdgePadding(hasSheet: boolean, screenWidth: number): EdgePadding {
  if (!hasSheet) return EDGE_PADDING;
  return hasSidePanel(screenWidth)
    ? { ...EDGE_PADDING, left: EDGE_PADDING.left + PANEL_WIDTH }
    : { ...EDGE_PADDING, bottom: 260 };
}
