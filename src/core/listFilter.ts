/** What decides whether an item stays in a list. */
export interface Criterion<Item> {
  readonly test: (item: Item) => boolean;
  /** Whether this one lets nothing pass that the former one has kept out. */
  readonly isNarrower?: (former: Criterion<Item>) => boolean;
}

/** A list in which nobody moves up when an item drops out: there is nothing in its place. */
export type Places<Item> = readonly (Item | undefined)[];

/**
 * Makes a function that filters one large list again and again. It asks only about items that are
 * new in their place; under a narrower criterion also about those that were left.
 */
export function createListFilter<Item>() {
  let items: Places<Item> = [];
  let criterion: Criterion<Item> | undefined;
  let left: Places<Item> = [];

  return (newItems: Places<Item>, newCriterion: Criterion<Item> | undefined): Places<Item> => {
    if (!newCriterion) return newItems;
    const isSame = newCriterion === criterion;
    const isNarrower = !isSame && criterion && newCriterion.isNarrower?.(criterion);
    const newLeft = left.slice(0, newItems.length);
    let isChanged = newItems.length !== items.length;
    for (let place = 0; place < newItems.length; place += 1) {
      const item = newItems[place];
      if (item === items[place] && (isSame || (isNarrower && !left[place]))) continue;
      newLeft[place] = item !== undefined && newCriterion.test(item) ? item : undefined;
      if (newLeft[place] !== left[place]) isChanged = true;
    }
    items = newItems;
    criterion = newCriterion;
    if (isChanged) left = newLeft;
    return left;
  };
}
