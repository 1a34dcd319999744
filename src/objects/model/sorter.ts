import { type Comparator, compareNumbers, compareStrings } from '@/core/comparators';

type Key = string | number | undefined;

/** What an item is sorted by: numbers ascend, texts follow the language, items without a key end last. */
export type SortKey<Item> = (item: Item) => Key;

const compareKeys: Comparator<Key> = (a, b) =>
  typeof a === 'string' || typeof b === 'string' ? compareStrings(a, b) : compareNumbers(a, b);

/** The order of the characters, which comes close to that of the language at a fraction of its cost. */
const compareRawKeys: Comparator<Key> = (a, b) => {
  if (a === b) return 0;
  if (a === undefined) return 1;
  return b === undefined || a < b ? -1 : 1;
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
 * Makes a function that sorts one large list again and again. It works each key out once, and moves
 * only the items that are new in their place of the unsorted list.
 */
export function createSorter<Item>() {
  let items: readonly Item[] = [];
  let sortKeys: readonly SortKey<Item>[] = [];
  /** The keys that were needed so far: one list for each sort key, by the places of the items. */
  let keys: (Key | null)[][] = [];
  /** The places in the order of the sorted list. */
  let order: readonly number[] = [];
  let sorted: readonly Item[] = [];

  function getKey(level: number, place: number): Key {
    const column = keys[level] as (Key | null)[];
    let key = column[place];
    if (key === null || key === undefined) {
      key = sortKeys[level]?.(items[place] as Item);
      column[place] = key;
    }
    return key;
  }
  const createCompare =
    (compare: Comparator<Key>): Comparator<number> =>
    (a, b) => {
      for (let level = 0; level < sortKeys.length; level += 1) {
        const result = compare(getKey(level, a), getKey(level, b));
        if (result) return result;
      }
      return a - b;
    };
  const compareRawPlaces = createCompare(compareRawKeys);
  const comparePlaces = createCompare(compareKeys);

  return (newItems: readonly Item[], newSortKeys: readonly SortKey<Item>[]): readonly Item[] => {
    if (newSortKeys !== sortKeys || newItems.length !== items.length) {
      items = [];
      sortKeys = newSortKeys;
      keys = sortKeys.map(() => []);
      order = [];
    }
    const additions: number[] = [];
    for (let place = 0; place < newItems.length; place += 1) {
      if (newItems[place] !== items[place]) additions.push(place);
    }
    if (additions.length === 0) return sorted;
    const isNew = new Uint8Array(newItems.length);
    for (const place of additions) {
      isNew[place] = 1;
      for (const column of keys) column[place] = undefined;
    }
    items = newItems;
    const remaining = order.filter((place) => !isNew[place]);
    additions.sort(compareRawPlaces).sort(comparePlaces);
    order = merge(remaining, additions, comparePlaces);
    sorted = order.map((place) => items[place] as Item);
    return sorted;
  };
}
