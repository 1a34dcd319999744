import { isNumber } from './numbers';
import { isValidString } from './strings';

/** Negative if `a` comes first, positive if `b` does, 0 to keep their order. */
export type Comparator<Item> = (a: Item, b: Item) => number;

const ARRAY_SORTING = {
  A_BEFORE_B: -1,
  NO_ORDER_CHANGE: 0,
  B_BEFORE_A: 1,
} as const;

// Shared: creating a collator per comparison makes sorting thousands of names slow.
export const collator = new Intl.Collator();

/** Sorts numbers ascending; non-numbers go last and keep their order. */
export function compareNumbers(a: unknown, b: unknown): number {
  if (!isNumber(a)) return isNumber(b) ? ARRAY_SORTING.B_BEFORE_A : ARRAY_SORTING.NO_ORDER_CHANGE;
  if (!isNumber(b)) return ARRAY_SORTING.A_BEFORE_B;
  return Math.sign(a - b);
}

/** Case-insensitive, in the device's locale. Empty strings and non-strings go last. */
export function compareStrings(a: unknown, b: unknown): number {
  if (!isValidString(a)) {
    return isValidString(b) ? ARRAY_SORTING.B_BEFORE_A : ARRAY_SORTING.NO_ORDER_CHANGE;
  }
  if (!isValidString(b)) return ARRAY_SORTING.A_BEFORE_B;
  return a === b ? 0 : collator.compare(a.toLowerCase(), b.toLowerCase());
}
