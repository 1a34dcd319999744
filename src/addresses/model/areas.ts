/** How an area is drawn. */
export const AREA_TYPE = {
  CIRCLE: 'CIRCLE',
  CORRIDOR: 'CORRIDOR',
  POLYGON: 'POLYGON',
  RECTANGLE: 'RECTANGLE',
} as const;
