import { type Comparator, compareStrings } from './comparators';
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

function without<Item>(list: readonly Item[], item: Item): Item[] {
  const index = list.indexOf(item);
  return list.filter((_, position) => position !== index);
}

const toggle = <Item>(list: readonly Item[], item: Item): Item[] =>
  list.includes(item) ? without(list, item) : [...list, item];

function change<Item>(
  changeList: (list: readonly Item[], item: Item) => Item[],
  list: unknown,
  item: Item,
  isValid: (item: unknown) => boolean,
  compare: Comparator<Item> | false,
): Item[] {
  if (!isArray(list)) return [];
  const items = [...list] as Item[];
  if (!isValid(item)) return items;
  const changed = changeList(items, item);
  return compare ? changed.sort(compare) : changed;
}

export const addOrRemoveString = (list: unknown, item: string, sort = true): string[] =>
  change(toggle, list, item, isValidString, sort && compareStrings);

/** A list's counter: "3/10" while a filter hides items, otherwise "10". */
export function getCounter(filtered: unknown, total: unknown): string {
  if (!isNumber(total)) return '0';
  return isNumber(filtered) && filtered !== total ? `${filtered}/${total}` : `${total}`;
}

/** Like `getCounter`, but a filtered count of zero shows the total alone. */
export const getCounterIfFiltered = (filtered: unknown, total: unknown): string =>
  getCounter(isValidNumber(filtered) ? filtered : undefined, total);
