import { type Comparator, collator, compareNumbers, compareStrings } from './comparators';
import type { Slots } from './listFilter';

type Key = string | number | null | undefined;

/** Extracts a sort key. Numbers sort ascending, strings by locale, missing keys last. */
export type SortKey<Item> = (item: Item) => string | number | undefined;

const compareKeys: Comparator<Key> = (a, b) =>
  typeof a === 'string' || typeof b === 'string' ? compareStrings(a, b) : compareNumbers(a, b);

const compareByLocale = collator.compare;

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

/** Merges two sorted lists. Cheap if the additions are few or belong close together. */
function merge<Entry>(
  list: readonly Entry[],
  additions: readonly Entry[],
  compare: Comparator<Entry>,
): Entry[] {
  const merged: Entry[] = [];
  let start = 0;
  for (const addition of additions) {
    let low = start;
    let high = start;
    let step = 1;
    while (high < list.length && compare(list[high] as Entry, addition) < 0) {
      low = high + 1;
      high += step;
      step *= 2;
    }
    high = Math.min(high, list.length);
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

function mergeRuns<Entry>(runs: readonly Entry[][], compare: Comparator<Entry>): Entry[] {
  if (runs.length < 2) return runs[0] ?? [];
  const middle = runs.length >> 1;
  const [first, second] = [runs.slice(0, middle), runs.slice(middle)];
  return merge(mergeRuns(first, compare), mergeRuns(second, compare), compare);
}

/**
 * Sorts a list that is nearly in order. `sort` would need ten times the comparisons on Hermes, the
 * phones' engine, and on Android each one by locale calls Java.
 */
function finishSorting<Entry>(list: readonly Entry[], compare: Comparator<Entry>): Entry[] {
  const runs: Entry[][] = [];
  let run: Entry[] = [];
  for (const entry of list) {
    if (run.length === 0 || compare(run[run.length - 1] as Entry, entry) > 0) {
      run = [];
      runs.push(run);
    }
    run.push(entry);
  }
  return mergeRuns(runs, compare);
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

  function readKey(level: number, index: number): Key {
    const key = sortKeys[level]?.(items[index] as Item);
    return typeof key === 'string' ? key.toLowerCase() || null : (key ?? null);
  }

  function getKey(level: number, index: number): Key {
    const column = keys[level] as Key[];
    let key = column[index];
    if (key === undefined) {
      key = readKey(level, index);
      column[index] = key;
    }
    return key;
  }

  // Hot path: about 100,000 comparisons for a large list. Without a JIT every call and iterator
  // counts, so the common cases are inlined.
  const createCompare =
    (isPresort: boolean): Comparator<number> =>
    (a, b) => {
      for (let level = 0; level < keys.length; level += 1) {
        const column = keys[level] as Key[];
        const keyA = column[a] ?? getKey(level, a);
        const keyB = column[b] ?? getKey(level, b);
        if (keyA === keyB) continue;
        const areStrings = typeof keyA === 'string' && typeof keyB === 'string';
        if (areStrings && isPresort) return keyA < keyB ? -1 : 1;
        const result = areStrings ? compareByLocale(keyA, keyB) : compareKeys(keyA, keyB);
        if (result) return result;
      }
      return a - b;
    };
  /** Code unit order: close to locale order and far cheaper. */
  const compareRoughly = createCompare(true);
  const compareIndices = createCompare(false);
  const sort = (indices: number[]) => finishSorting(indices.sort(compareRoughly), compareIndices);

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
      ranking = sort(Array.from(items.keys()));
      return ranking;
    }
    const moved = new Set<number>();
    for (let index = 0; index < newItems.length; index += 1) {
      const isSame = areSameKeys && newItems[index] === previousItems[index];
      if (!isSame && hasKeyChanged(index)) moved.add(index);
    }
    if (moved.size > 0) {
      for (const column of keys) for (const index of moved) column[index] = undefined;
      const staying = ranking.filter((index) => !moved.has(index));
      ranking = merge(staying, sort([...moved]), compareIndices);
    }
    return ranking;
  };
}

/** Returns the items that passed the filter, in ranking order. */
export function arrange<Item>(slots: Slots<Item>, ranking: readonly number[]): readonly Item[] {
  const arranged: Item[] = [];
  for (let rank = 0; rank < ranking.length; rank += 1) {
    const item = slots[ranking[rank] as number];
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
