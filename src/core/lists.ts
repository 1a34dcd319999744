import { compareStrings } from './comparators';
import { isNumber, isValidNumber } from './numbers';
import { isValidString } from './strings';

export const isArray = (value: unknown): value is readonly unknown[] => Array.isArray(value);

/** A non-empty array. */
export const isValidArray = <Item>(value: unknown): value is readonly Item[] =>
  Array.isArray(value) && value.length > 0;

export const getArrayLength = (value: unknown): number => (isArray(value) ? value.length : 0);

/** For conditionally spreading items into an array literal. */
export const insertArrayIf = <Item>(condition: unknown, ...items: Item[]): Item[] =>
  condition ? items : [];

/** A `filter` callback that removes duplicates. */
export const filterUniqueArray = <Item>(
  value: Item,
  index: number,
  list: readonly Item[],
): boolean => list.indexOf(value) === index;

/** Moves `item` to `index`, which refers to the list without the item. */
export function arrangeItems<Item>(
  list: readonly Item[] | undefined,
  item: Item,
  index: number,
): Item[] {
  if (!isValidArray<Item>(list)) return [];
  const others = list.filter((entry) => entry !== item);
  return [...others.slice(0, index), item, ...others.slice(index)];
}

export function addOrRemoveString(list: unknown, item: string): string[] {
  if (!isArray(list)) return [];
  const items = list.filter(isValidString);
  if (!isValidString(item)) return items;
  const changed = items.includes(item) ? items.filter((entry) => entry !== item) : [...items, item];
  return changed.sort(compareStrings);
}

/** A list's counter: "3/10" while a filter hides items, otherwise "10". */
export function getCounter(filtered: unknown, total: unknown): string {
  if (!isNumber(total)) return '0';
  return isNumber(filtered) && filtered !== total ? `${filtered}/${total}` : `${total}`;
}

/** Like `getCounter`, but a filtered count of zero shows the total alone. */
export const getCounterIfFiltered = (filtered: unknown, total: unknown): string =>
  getCounter(isValidNumber(filtered) ? filtered : undefined, total);
