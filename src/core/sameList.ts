import { lruMemoize } from 'reselect';

/** Shallow array equality. */
export const isSameList = (a: unknown, b: unknown): boolean =>
  Array.isArray(a) &&
  Array.isArray(b) &&
  a.length === b.length &&
  a.every((item, index) => item === b[index]);

/**
 * Selector options that keep the previous array when the new one has the same items, avoiding
 * re-renders. Uses `lruMemoize` to compare with the latest result; reselect's default memoiser may
 * return an older cached one.
 */
export const keepSameList = {
  memoize: lruMemoize,
  memoizeOptions: { resultEqualityCheck: isSameList },
} as const;
