import { isNumber } from './numbers';
import { isValidString } from './strings';

/** Negative: a comes first; positive: b comes first; 0: the order stays. */
export type Comparator<Item> = (a: Item, b: Item) => number;

export const ARRAY_SORTING = {
  A_BEFORE_B: -1,
  NO_ORDER_CHANGE: 0,
  B_BEFORE_A: 1,
} as const;

// One collator for all: a new one for each comparison is what makes sorting thousands of names slow.
const collator = new Intl.Collator();

/** Numbers ascend; everything else follows them in the order it had. */
export function compareNumbers(a: unknown, b: unknown): number {
  if (!isNumber(a)) return isNumber(b) ? ARRAY_SORTING.B_BEFORE_A : ARRAY_SORTING.NO_ORDER_CHANGE;
  if (!isNumber(b)) return ARRAY_SORTING.A_BEFORE_B;
  return Math.sign(a - b);
}

/** Texts in the order of the device's language, whatever their case; empty and missing ones last. */
export function compareStrings(a: unknown, b: unknown): number {
  if (!isValidString(a)) {
    return isValidString(b) ? ARRAY_SORTING.B_BEFORE_A : ARRAY_SORTING.NO_ORDER_CHANGE;
  }
  if (!isValidString(b)) return ARRAY_SORTING.A_BEFORE_B;
  return a === b ? 0 : collator.compare(a.toLowerCase(), b.toLowerCase());
}

/** Asks one comparator after the other until one decides. */
export function sortBy<Item>(
  ...comparators: readonly (Comparator<Item> | undefined)[]
): Comparator<Item> {
  const chain = comparators.filter((comparator) => comparator !== undefined);
  return (a, b) => {
    for (const compare of chain) {
      const order = compare(a, b);
      if (order) return order;
    }
    return ARRAY_SORTING.NO_ORDER_CHANGE;
  };
}
