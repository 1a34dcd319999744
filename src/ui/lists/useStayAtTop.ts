import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';

interface ListPlace<Item> {
  onScroll?: FlashListProps<Item>['onScroll'];
  ref?: Ref<FlashListRef<Item>>;
}

/**
 * A list keeps the rows in sight where they are when others come before them. Whoever is at its top
 * wants to see those others: he stays there. Takes and returns properties of the list.
 */
export function useStayAtTop<Item>(
  data: readonly Item[],
  { onScroll, ref }: ListPlace<Item>,
): ListPlace<Item> {
  const list = useRef<FlashListRef<Item>>(null);
  const offset = useRef(0);
  const shown = useRef(data);
  useImperativeHandle<FlashListRef<Item> | null, FlashListRef<Item> | null>(
    ref,
    () => list.current,
  );
  useLayoutEffect(() => {
    if (shown.current === data) return;
    shown.current = data;
    if (offset.current <= 0) list.current?.scrollToOffset({ animated: false, offset: 0 });
  }, [data]);

  return {
    onScroll: (event) => {
      offset.current = event.nativeEvent.contentOffset.y;
      onScroll?.(event);
    },
    ref: list,
  };
}
