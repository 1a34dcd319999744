import { lruMemoize } from 'reselect';

/** Whether two lists hold the same items in the same order. */
export const isSameList = (a: unknown, b: unknown): boolean =>
  Array.isArray(a) &&
  Array.isArray(b) &&
  a.length === b.length &&
  a.every((item, index) => item === b[index]);

/**
 * Options of a selector whose list often turns out as before: its readers then see no change. The list
 * that they have is the last one, which reselect's own memory of all former ones would not compare with.
 */
export const keepSameList = {
  memoize: lruMemoize,
  memoizeOptions: { resultEqualityCheck: isSameList },
} as const;
