import type { EdgePadding } from '@/platform/map/types';

export const DEFAULT_EDGE_PADDING: EdgePadding = { bottom: 50, left: 50, right: 50, top: 50 };

const EDGE_PADDING: EdgePadding = { ...DEFAULT_EDGE_PADDING, bottom: 80, top: 150 };
const EDGE_PADDING_SELECTED_OBJECT: EdgePadding = { ...EDGE_PADDING, bottom: 260 };

/** Keeps the main map's fits clear of the search bar and, if an object is selected, its sheet. */
export const getEdgePadding = (selectedObjectId: string): EdgePadding =>
  selectedObjectId ? EDGE_PADDING_SELECTED_OBJECT : EDGE_PADDING;
