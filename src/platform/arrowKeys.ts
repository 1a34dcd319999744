/** A device moves between the cells of a grid by itself. */
export const walkByArrowKeys = (_columns: number): object => ({});
export const asTabStop = (_isTabStop: boolean): object => ({});
