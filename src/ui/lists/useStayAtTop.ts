import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';

interface ScrollProps<Item> {
  onCommitLayoutEffect?: () => void;
  onScroll?: FlashListProps<Item>['onScroll'];
  ref?: Ref<FlashListRef<Item>>;
}

/**
 * The list holds its visible rows in place when items are prepended. This keeps a list that was at
 * the top scrolled to the top instead, so that new items show. Spread the result onto the list.
 */
export function useStayAtTop<Item>(
  data: readonly Item[],
  { onScroll, ref }: ScrollProps<Item>,
): ScrollProps<Item> {
  const list = useRef<FlashListRef<Item>>(null);
  const offset = useRef(0);
  const shouldScrollToTop = useRef(false);
  const shown = useRef(data);
  useImperativeHandle<FlashListRef<Item> | null, FlashListRef<Item> | null>(
    ref,
    () => list.current,
  );
  useLayoutEffect(() => {
    if (shown.current === data) return;
    shown.current = data;
    shouldScrollToTop.current = offset.current <= 0;
  }, [data]);

  return {
    // Wait until the list has measured the new rows and adjusted its offset.
    onCommitLayoutEffect: () => {
      if (!shouldScrollToTop.current) return;
      shouldScrollToTop.current = false;
      list.current?.scrollToOffset({ animated: false, offset: 0 });
    },
    onScroll: (event) => {
      offset.current = event.nativeEvent.contentOffset.y;
      onScroll?.(event);
    },
    ref: list,
  };
}
