import type { EdgePadding } from '@/platform/map/types';
import { hasSidePanel, PANEL_WIDTH } from './sheet';

export const DEFAULT_EDGE_PADDING: EdgePadding = { bottom: 50, left: 50, right: 50, top: 50 };

const EDGE_PADDING: EdgePadding = { ...DEFAULT_EDGE_PADDING, bottom: 80, top: 150 };

/** Keeps the main map's fits clear of the search bar and, if it is open, the sheet. */
export function getEdgePadding(hasSheet: boolean, screenWidth: number): EdgePadding {
  if (!hasSheet) return EDGE_PADDING;
  return hasSidePanel(screenWidth)
    ? { ...EDGE_PADDING, left: EDGE_PADDING.left + PANEL_WIDTH }
    : { ...EDGE_PADDING, bottom: 260 };
}
