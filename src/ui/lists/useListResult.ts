import { useEffect, useRef, useState } from 'react';
import { afterInteractions } from '@/platform/afterInteractions';
import type { StyledFlatListRef } from './StyledFlatList';

/** Must be memoised. */
interface ListResult {
  /** Its identity changes whenever the user changes the filter, sort order or search term. */
  readonly query: unknown;
  readonly searchTerm: string;
}

/**
 * Returns the result to render and a `listNumber` to use as the list's key. A new query starts at
 * the first row, and remounting gets there faster than scrolling. While the user types, filtering
 * and rendering run in separate frames to keep each one short.
 *
 * Destructure `list`: the React Compiler skips components that read other fields beside a ref.
 */
export function useListResult<Result extends ListResult, Item = string>(result: Result) {
  const list = useRef<StyledFlatListRef<Item>>(null);
  const [rendered, setRendered] = useState({ result, listNumber: 0 });
  const isNewQuery = result.query !== rendered.result.query;
  const isTyping = result.searchTerm !== rendered.result.searchTerm;

  if (result !== rendered.result && !isTyping) {
    setRendered({ result, listNumber: rendered.listNumber + Number(isNewQuery) });
  }
  useEffect(() => {
    if (!isTyping) return;
    // Scrolling to the top first is cheaper than a remount. Remount only if that did not finish.
    list.current?.scrollToOffset({ animated: false, offset: 0 });
    return afterInteractions(() => {
      const isScrolled = (list.current?.getAbsoluteLastScrollOffset() ?? 0) > 0;
      setRendered(({ listNumber }) => ({ result, listNumber: listNumber + Number(isScrolled) }));
    });
  }, [result, isTyping]);
  return { ...rendered.result, list, listNumber: rendered.listNumber };
}
