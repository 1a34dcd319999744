import { lruMemoize } from 'reselect';

/** Shallow array equality. */
export function isSameList(a: unknown, b: unknown): boolean {
  if (!Array.isArray(a) || !Array.isArray(b) || a.length !== b.length) return false;
  for (let index = 0; index < a.length; index += 1) if (a[index] !== b[index]) return false;
  return true;
}

/**
 * Selector options that keep the previous array when the new one has the same items, avoiding
 * re-renders. Uses `lruMemoize` to compare with the latest result; reselect's default memoiser may
 * return an older cached one.
 */
export const keepSameList = {
  memoize: lruMemoize,
  memoizeOptions: { resultEqualityCheck: isSameList },
} as const;

/** Selector options that cache one result. The default retains one for every earlier primitive. */
export const keepLast = { memoize: lruMemoize } as const;
