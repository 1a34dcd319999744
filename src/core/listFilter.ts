export interface Criterion<Item> {
  readonly test: (item: Item) => boolean;
  /** Whether this criterion rejects everything that `previous` rejected. */
  readonly isNarrower?: (previous: Criterion<Item>) => boolean;
}

/** A filtered list that preserves indices: rejected items are replaced by `undefined`. */
export type Slots<Item> = readonly (Item | undefined)[];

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
    const newKept = kept.slice(0, newItems.length);
    let isChanged = newItems.length !== items.length;
    for (let index = 0; index < newItems.length; index += 1) {
      const item = newItems[index];
      if (item === items[index] && (isSame || (isNarrower && !kept[index]))) continue;
      newKept[index] = item !== undefined && newCriterion.test(item) ? item : undefined;
      if (newKept[index] !== kept[index]) isChanged = true;
    }
    items = newItems;
    criterion = newCriterion;
    if (isChanged) kept = newKept;
    return kept;
  };
}
