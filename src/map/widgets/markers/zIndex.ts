/** The stacking order of markers. A cluster adds the number of digits of its size. */
export const Z_INDEX = { PLACE: 0, OBJECT: 20_000, SELECTED: 40_000 } as const;
