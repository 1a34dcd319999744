import { type Comparator, compareNumbers, compareStrings } from './comparators';
import type { Slots } from './listFilter';

type Key = string | number | null | undefined;

/** Extracts a sort key. Numbers sort ascending, strings by locale, missing keys last. */
export type SortKey<Item> = (item: Item) => string | number | undefined;

const compareKeys: Comparator<Key> = (a, b) =>
  typeof a === 'string' || typeof b === 'string' ? compareStrings(a, b) : compareNumbers(a, b);

/** Code unit order: close to locale order and far cheaper, so it serves as a pre-sort. */
const compareRawKeys: Comparator<Key> = (a, b) => {
  if (a === b) return 0;
  if (a == null) return 1;
  return b == null || a < b ? -1 : 1;
};

/** For small or rarely sorted lists; use `createSorter` for large ones. */
export const compareBy =
  <Item>(...sortKeys: readonly SortKey<Item>[]): Comparator<Item> =>
  (a, b) => {
    for (const getKey of sortKeys) {
      const order = compareKeys(getKey(a), getKey(b));
      if (order) return order;
    }
    return 0;
  };

/** Merges a few sorted entries into a long sorted list by binary search. */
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
 * Creates an incremental sorter for one large list; it returns the item indices in sort order.
 * Vehicles update constantly but their sort keys rarely change, so only items with a changed key
 * are moved. If there are none, the previous array is returned.
 */
export function createRanking<Item>() {
  let items: readonly Item[] = [];
  let sortKeys: readonly SortKey<Item>[] = [];
  /** One column per sort key, by item index. `null`: no key; `undefined`: not computed yet. */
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
      // Hot path (about 100,000 calls for a large list): an iterator would double the time.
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

/** Returns the items that passed the filter, in ranking order. */
export function arrange<Item>(slots: Slots<Item>, ranking: readonly number[]): readonly Item[] {
  const arranged: Item[] = [];
  for (const index of ranking) {
    const item = slots[index];
    if (item !== undefined) arranged.push(item);
  }
  return arranged;
}

/** Like `createRanking`, but returns the items instead of their indices. */
export function createSorter<Item>() {
  const rank = createRanking<Item>();
  return (items: readonly Item[], sortKeys: readonly SortKey<Item>[]): readonly Item[] =>
    arrange(items, rank(items, sortKeys));
}
