/** Phones move the focus between grid cells natively. */
export const getArrowKeyProps = (_columns: number): object => ({});
export const getTabStopProps = (_isTabStop: boolean): object => ({});
