import { lruMemoize } from 'reselect';
import { isEqual } from './records';

/**
 * Options of a selector whose records mostly say the same as before: its readers then see no change.
 * They are compared field by field; for the ids or records of a whole fleet there is `keepSameList`.
 */
export const keepEqual = {
  memoize: lruMemoize,
  memoizeOptions: { resultEqualityCheck: isEqual },
} as const;
