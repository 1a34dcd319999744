/** What decides whether an item stays in a list. */
export interface Criterion<Item> {
  readonly test: (item: Item) => boolean;
  /** Whether this one lets nothing pass that the former one has kept out. */
  readonly isNarrower?: (former: Criterion<Item>) => boolean;
}

/**
 * Makes a function that filters one large list again and again. It asks only about items that are
 * new in their place; under a narrower criterion also about those that were left.
 */
export function createListFilter<Item>() {
  let items: readonly Item[] = [];
  let criterion: Criterion<Item> | undefined;
  let verdicts: readonly boolean[] = [];

  return (newItems: readonly Item[], newCriterion: Criterion<Item> | undefined) => {
    if (!newCriterion) return newItems;
    const isSame = newCriterion === criterion;
    const isNarrower = !isSame && criterion && newCriterion.isNarrower?.(criterion);
    const newVerdicts = newItems.map((item, place) => {
      const verdict = item === items[place] ? verdicts[place] : undefined;
      if (verdict !== undefined && (isSame || (isNarrower && !verdict))) return verdict;
      return newCriterion.test(item);
    });
    items = newItems;
    criterion = newCriterion;
    verdicts = newVerdicts;
    return newItems.filter((_, place) => newVerdicts[place]);
  };
}
