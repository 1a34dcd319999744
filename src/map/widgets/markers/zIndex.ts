/** The stacking order of markers. */
export const Z_INDEX = { PLACE: 0, OBJECT: 1, CLUSTER: 2, SELECTED: 3 } as const;
