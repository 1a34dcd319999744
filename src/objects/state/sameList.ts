/** Whether two lists hold the same items in the same order. */
export const isSameList = (a: unknown, b: unknown): boolean =>
  Array.isArray(a) &&
  Array.isArray(b) &&
  a.length === b.length &&
  a.every((item, index) => item === b[index]);

/** Options of a selector whose list often turns out as before: its readers then see no change. */
export const keepSameList = { memoizeOptions: { resultEqualityCheck: isSameList } } as const;
