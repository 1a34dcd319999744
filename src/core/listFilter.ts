export interface Criterion<Item> {
  readonly test: (item: Item) => boolean;
}

/** A filtered list that preserves indices: rejected items are replaced by `undefined`. */
export type Slots<Item> = readonly (Item | undefined)[];

/** Drops the empty slots. Without a JIT, a built-in callback is much faster than our own. */
export const compact = <Item extends object>(slots: Slots<Item>) => slots.filter(Boolean) as Item[];

/**
 * Creates an incremental filter for one large list. With the same criterion it tests only the items
 * that changed.
 */
export function createListFilter<Item>() {
  let items: Slots<Item> = [];
  let criterion: Criterion<Item> | undefined;
  let kept: Slots<Item> = [];

  return (newItems: Slots<Item>, newCriterion: Criterion<Item> | undefined): Slots<Item> => {
    if (!newCriterion) return newItems;
    const isSame = newCriterion === criterion;
    // Locals are faster than closure variables without a JIT.
    const [previousItems, previousKept] = [items, kept];
    const { length } = newItems;
    const newKept = kept.slice(0, length);
    let isChanged = length !== items.length;
    for (let index = 0; index < length; index += 1) {
      const item = newItems[index];
      if (item === previousItems[index] && isSame) continue;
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
