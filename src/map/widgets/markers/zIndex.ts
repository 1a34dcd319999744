/** The stacking order of markers. A cluster adds its size. */
export const Z_INDEX = { PLACE: 0, OBJECT: 1, CLUSTER: 101, SELECTED: 100_000 } as const;
