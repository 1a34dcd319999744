import { lruMemoize } from 'reselect';
import { isEqual } from './records';

/**
 * Selector options that keep the previous result when the new one is deeply equal, avoiding
 * re-renders. For fleet-sized arrays use the cheaper `keepSameList`.
 */
export const keepEqual = {
  memoize: lruMemoize,
  memoizeOptions: { resultEqualityCheck: isEqual },
} as const;
