import { createSelector, weakMapMemoize } from 'reselect';
import { compact, type Slots } from './listFilter';
import { keepSameList } from './sameList';
import { foldText, getSearchWords } from './search';
import type { State } from './types';

/** Returns the text that an item is found by. Its results are cached for as long as it exists. */
export type GetText<Item> = (item: Item) => string;

/** Formats texts until the deadline, a `Date.now()` value. Returns whether all are ready. */
export type PrepareSearch = (state: State, deadline: number) => boolean;

/** Shared by all lists with the same `getText`, such as the fleet's lists and pickers. */
const getCache = weakMapMemoize((_getText: object) => new WeakMap<object, string>());

/** Holds a list's texts in a parallel array, which is scanned twice as fast as the cache. */
function createIndex<Item extends object>(getText: GetText<Item>) {
  const cache = getCache(getText);
  const items: (Item | undefined)[] = [];
  const texts: string[] = [];
  let indexed: Slots<Item> | undefined;

  function update(newItems: Slots<Item>, deadline = Number.POSITIVE_INFINITY): boolean {
    if (newItems === indexed) return true;
    indexed = undefined;
    for (let index = 0; index < newItems.length; index += 1) {
      const item = newItems[index];
      if (item === items[index] && index < texts.length) continue;
      const cached = item ? cache.get(item) : '';
      const text = cached ?? foldText(getText(item as Item));
      items[index] = item;
      texts[index] = text;
      if (cached !== undefined) continue;
      cache.set(item as Item, text);
      if (Date.now() >= deadline) return false;
    }
    indexed = newItems;
    return true;
  }

  return { texts, update };
}

/**
 * Creates the search for a list. An item matches if its text contains every word of the term, in
 * any order and case. Nothing is formatted until there is a term or `prepare` is called.
 *
 * `selectGetText` must return a new function whenever the texts may have changed, and must release
 * the old one: memoise it with `keepLast`.
 */
export function createListSearch<Item extends object>(
  selectItems: (state: State) => Slots<Item>,
  selectGetText: (state: State, searchTerm: string) => GetText<Item>,
) {
  const getIndex = weakMapMemoize(createIndex<Item>);

  function find(items: Slots<Item>, searchTerm: string, getText: GetText<Item> | undefined) {
    if (!getText) return items;
    const { texts, update } = getIndex(getText);
    update(items);
    const found = items.slice();
    for (const word of getSearchWords(searchTerm)) {
      for (let index = found.length - 1; index >= 0; index -= 1) {
        if (found[index] && !(texts[index] as string).includes(word)) found[index] = undefined;
      }
    }
    return found;
  }

  /** Creates a selector for the matches at their original indices. */
  const createSelectSlots = (selectSearchTerm: (state: State) => string) =>
    createSelector(
      [
        selectItems,
        selectSearchTerm,
        (state: State) => {
          const searchTerm = selectSearchTerm(state);
          return searchTerm.trim() ? selectGetText(state, searchTerm) : undefined;
        },
      ],
      find,
      keepSameList,
    );

  const createSelectMatches = (selectSearchTerm: (state: State) => string) =>
    createSelector([createSelectSlots(selectSearchTerm)], compact<Item>, keepSameList);

  const prepare: PrepareSearch = (state, deadline) =>
    getIndex(selectGetText(state, '')).update(selectItems(state), deadline);

  return { createSelectMatches, createSelectSlots, prepare };
}
