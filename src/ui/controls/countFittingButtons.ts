/** The minimum touch target, and the width of the overflow button. */
export const MIN_BUTTON_WIDTH = 44;
export const BUTTON_GAP = 8;

const END_MARGIN = 8;

const getTotalWidth = (widths: readonly number[]): number =>
  widths.reduce((sum, width) => sum + Math.max(width, MIN_BUTTON_WIDTH) + BUTTON_GAP, -BUTTON_GAP);

/**
 * How many buttons fit in the bar, counting from the last (most important) one and leaving room for
 * the overflow button if needed. A lone button is always shown.
 */
export function countFittingButtons(widths: readonly number[], barWidth: number): number {
  const fits = (shown: readonly number[]) => getTotalWidth(shown) < barWidth - END_MARGIN;
  if (widths.length < 2 || fits(widths)) return widths.length;
  let count = widths.length - 1;
  while (count > 0 && !fits([MIN_BUTTON_WIDTH, ...widths.slice(-count)])) count -= 1;
  return count;
}
