import type { EdgePadding } from '@/platform/map/types';
import { hasSidePanel, PANEL_WIDTH } from './sheet';

/** Leaves room for half a vehicle's label, and on the right also for the map's buttons. */
export const DETAIL_EDGE_PADDING: EdgePadding = { bottom: 50, left: 70, right: 90, top: 50 };

const EDGE_PADDING: EdgePadding = { bottom: 80, left: 50, right: 50, top: 150 };

/** Below this height, a cluster's members need the room to come apart when they are fitted. */
const MIN_HEIGHT = 480;
const SHORT_EDGE_PADDING: EdgePadding = { ...EDGE_PADDING, bottom: 20, top: 70 };

/** Keeps the main map's fits clear of the search bar and, if it is open, the sheet. */
export function getEdgePadding(
  hasSheet: boolean,
  screen: { readonly height: number; readonly width: number },
): EdgePadding {
  const padding = screen.height < MIN_HEIGHT ? SHORT_EDGE_PADDING : EDGE_PADDING;
  if (!hasSheet) return padding;
  return hasSidePanel(screen.width)
    ? { ...padding, left: padding.left + PANEL_WIDTH }
    : { ...padding, bottom: 260 };
}
