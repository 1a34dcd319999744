export type GroupedRow<Item> =
  | { readonly group: readonly [Item, ...Item[]]; readonly key: string }
  | { readonly isLast: boolean; readonly item: Item; readonly key: string };

/** Puts a header row before each run of items that have the same group key. */
export function groupRows<Item>(
  items: readonly Item[],
  getKey: (item: Item) => string,
  getGroupKey: (item: Item) => string,
): GroupedRow<Item>[] {
  const groups: { groupKey: string; group: [Item, ...Item[]] }[] = [];
  for (const item of items) {
    const groupKey = getGroupKey(item);
    const current = groups.at(-1);
    if (current?.groupKey === groupKey) current.group.push(item);
    else groups.push({ group: [item], groupKey });
  }
  return groups.flatMap(({ group }) => [
    { group, key: `header-${getKey(group[0])}` },
    ...group.map((item, index) => ({
      isLast: index === group.length - 1,
      item,
      key: getKey(item),
    })),
  ]);
}
