import { type Comparator, compareNumbers, compareStrings } from './comparators';
import type { Slots } from './listFilter';

type Key = string | number | null | undefined;

/** What an item is sorted by: numbers ascend, texts follow the language, items without a key end last. */
export type SortKey<Item> = (item: Item) => string | number | undefined;

const compareKeys: Comparator<Key> = (a, b) =>
  typeof a === 'string' || typeof b === 'string' ? compareStrings(a, b) : compareNumbers(a, b);

/** The order of the characters, which comes close to that of the language at a fraction of its cost. */
const compareRawKeys: Comparator<Key> = (a, b) => {
  if (a === b) return 0;
  if (a == null) return 1;
  return b == null || a < b ? -1 : 1;
};

/** The comparator of a list that is sorted now and then; `createSorter` is for large ones. */
export const compareBy =
  <Item>(...sortKeys: readonly SortKey<Item>[]): Comparator<Item> =>
  (a, b) => {
    for (const getKey of sortKeys) {
      const order = compareKeys(getKey(a), getKey(b));
      if (order) return order;
    }
    return 0;
  };

/** Puts a few sorted entries into their places in a long sorted list. */
function merge<Entry>(
  list: readonly Entry[],
  additions: readonly Entry[],
  compare: Comparator<Entry>,
): Entry[] {
  const merged: Entry[] = [];
  let start = 0;
  for (const addition of additions) {
    let low = start;
    let high = list.length;
    while (low < high) {
      const middle = (low + high) >> 1;
      if (compare(list[middle] as Entry, addition) < 0) low = middle + 1;
      else high = middle;
    }
    for (; start < low; start += 1) merged.push(list[start] as Entry);
    merged.push(addition);
  }
  for (; start < list.length; start += 1) merged.push(list[start] as Entry);
  return merged;
}

/**
 * Makes a function that ranks one large list again and again: it gives the places of the items in the
 * order of their keys. Vehicles report all the time, but what they are sorted by hardly ever changes:
 * only an item that has another key than before is moved, and without one the ranking stays the same.
 */
export function createRanking<Item>() {
  let items: readonly Item[] = [];
  let sortKeys: readonly SortKey<Item>[] = [];
  /** One list for each sort key, by the places of the items; null is no key, undefined one not needed yet. */
  let keys: Key[][] = [];
  let ranking: readonly number[] = [];

  const readKey = (level: number, index: number): Key =>
    sortKeys[level]?.(items[index] as Item) ?? null;

  function getKey(level: number, index: number): Key {
    const column = keys[level] as Key[];
    let key = column[index];
    if (key === undefined) {
      key = readKey(level, index);
      column[index] = key;
    }
    return key;
  }

  const createCompare =
    (compare: Comparator<Key>): Comparator<number> =>
    (a, b) => {
      // Called a hundred thousand times for a large list: an iterator would double what it takes.
      for (let level = 0; level < keys.length; level += 1) {
        const result = compare(getKey(level, a), getKey(level, b));
        if (result) return result;
      }
      return a - b;
    };
  const compareRawIndices = createCompare(compareRawKeys);
  const compareIndices = createCompare(compareKeys);

  const hasKeyChanged = (index: number): boolean =>
    keys.some((column, level) => {
      const key = column[index];
      return key !== undefined && key !== readKey(level, index);
    });

  return (newItems: readonly Item[], newSortKeys: readonly SortKey<Item>[]): readonly number[] => {
    const isOtherList = newItems.length !== items.length || newSortKeys.length !== sortKeys.length;
    const areSameKeys = newSortKeys === sortKeys;
    const previousItems = items;
    items = newItems;
    sortKeys = newSortKeys;
    if (isOtherList) {
      keys = sortKeys.map(() => Array(items.length).fill(undefined));
      ranking = items.map((_, index) => index);
    }
    const staying: number[] = [];
    const moved: number[] = [];
    for (const index of ranking) {
      const isSame = areSameKeys && items[index] === previousItems[index];
      const isStaying = !isOtherList && (isSame || !hasKeyChanged(index));
      (isStaying ? staying : moved).push(index);
    }
    if (moved.length > 0) {
      for (const column of keys) for (const index of moved) column[index] = undefined;
      moved.sort(compareRawIndices).sort(compareIndices);
      ranking = merge(staying, moved, compareIndices);
    }
    return ranking;
  };
}

/** The items that are left of a list, in the order of their ranking. */
export function arrange<Item>(slots: Slots<Item>, ranking: readonly number[]): readonly Item[] {
  const arranged: Item[] = [];
  for (const index of ranking) {
    const item = slots[index];
    if (item !== undefined) arranged.push(item);
  }
  return arranged;
}

/** Makes a function that sorts one large list again and again. */
export function createSorter<Item>() {
  const rank = createRanking<Item>();
  return (items: readonly Item[], sortKeys: readonly SortKey<Item>[]): readonly Item[] =>
    arrange(items, rank(items, sortKeys));
}
