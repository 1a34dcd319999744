import { useMemo } from 'react';
import { useListResult } from './useListResult';

/**
 * `useListResult` for a list without a filter, or whose filter loads it anew. `items` must be memoised.
 */
export function useSearchedList<Item, Row = Item>(items: readonly Item[], searchTerm = '') {
  const result = useMemo(() => ({ items, query: searchTerm, searchTerm }), [items, searchTerm]);
  return useListResult<typeof result, Row>(result);
}
