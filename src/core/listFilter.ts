export interface Criterion<Item> {
  readonly test: (item: Item) => boolean;
  /** Whether this criterion rejects everything that `previous` rejected. */
  readonly isNarrower?: (previous: Criterion<Item>) => boolean;
}

/** A filtered list that preserves indices: rejected items are replaced by `undefined`. */
export type Slots<Item> = readonly (Item | undefined)[];

/** Drops the empty slots. Without a JIT, a built-in callback is much faster than our own. */
export const compact = <Item extends object>(slots: Slots<Item>) => slots.filter(Boolean) as Item[];

/**
 * Creates an incremental filter for one large list. With the same criterion it tests only the items
 * that changed; with a narrower one, also those that passed before.
 */
export function createListFilter<Item>() {
  let items: Slots<Item> = [];
  let criterion: Criterion<Item> | undefined;
  let kept: Slots<Item> = [];

  return (newItems: Slots<Item>, newCriterion: Criterion<Item> | undefined): Slots<Item> => {
    if (!newCriterion) return newItems;
    const isSame = newCriterion === criterion;
    const isNarrower = !isSame && criterion && newCriterion.isNarrower?.(criterion);
    // Locals are faster than closure variables without a JIT.
    const [previousItems, previousKept] = [items, kept];
    const { length } = newItems;
    const newKept = kept.slice(0, length);
    let isChanged = length !== items.length;
    for (let index = 0; index < length; index += 1) {
      const item = newItems[index];
      if (item === previousItems[index] && (isSame || (isNarrower && !previousKept[index])))
        continue;
      const slot = item !== undefined && newCriterion.test(item) ? item : undefined;
      newKept[index] = slot;
      if (slot !== previousKept[index]) isChanged = true;
    }
    items = newItems;
    criterion = newCriterion;
    if (isChanged) kept = newKept;
    return kept;
  };
}

/**
 * Creates a factory for search criteria that recognise a narrower search, which is the usual case
 * while the user keeps typing.
 */
export function createSearchCriteria<Item>() {
  const wordsByCriterion = new WeakMap<Criterion<Item>, readonly string[]>();
  return (words: readonly string[], test: Criterion<Item>['test']): Criterion<Item> => {
    const criterion: Criterion<Item> = {
      test,
      isNarrower: (previous) =>
        wordsByCriterion
          .get(previous)
          ?.every((part) => words.some((word) => word.includes(part))) ?? false,
    };
    wordsByCriterion.set(criterion, words);
    return criterion;
  };
}
