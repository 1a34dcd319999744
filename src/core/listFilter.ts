/** What decides whether an item stays in a list. */
export interface Criterion<Item> {
  readonly test: (item: Item) => boolean;
  /** Whether this one lets nothing pass that the former one has kept out. */
  readonly isNarrower?: (previous: Criterion<Item>) => boolean;
}

/** A list in which nobody moves up when an item drops out: there is nothing in its place. */
export type Slots<Item> = readonly (Item | undefined)[];

/**
 * Makes a function that filters one large list again and again. It asks only about items that are
 * new in their place; under a narrower criterion also about those that were left.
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
