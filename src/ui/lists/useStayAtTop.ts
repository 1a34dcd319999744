import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';

interface ScrollProps<Item> {
  onCommitLayoutEffect?: () => void;
  onScroll?: FlashListProps<Item>['onScroll'];
  ref?: Ref<FlashListRef<Item>>;
}

/**
 * A list keeps the rows in sight where they are when others come before them. Whoever is at its top
 * wants to see those others: he stays there. Takes and returns properties of the list.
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
    // Not before the list has measured its new rows and followed the old ones.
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
