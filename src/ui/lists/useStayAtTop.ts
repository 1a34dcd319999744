import type { FlashListRef } from '@shopify/flash-list';
import { type Ref, type RefObject, useImperativeHandle, useInsertionEffect, useRef } from 'react';

/**
 * The list scrolls along when items are prepended, to hold its visible rows in place. This stops it
 * from doing so while it is at the top, so that new items show. Pass the result to the list.
 */
export function useStayAtTop<Item>(
  data: readonly Item[],
  ref: Ref<FlashListRef<Item>> | undefined,
): RefObject<FlashListRef<Item> | null> {
  const list = useRef<FlashListRef<Item>>(null);
  const shown = useRef(data);
  useImperativeHandle<FlashListRef<Item> | null, FlashListRef<Item> | null>(
    ref,
    () => list.current,
  );
  // The list scrolls in its layout effects. Scrolling back afterwards would not do: Android runs
  // the two in the wrong order, and a list too short to scroll would not notice.
  useInsertionEffect(() => {
    if (shown.current === data) return;
    shown.current = data;
    const isAtTop = list.current && list.current.getAbsoluteLastScrollOffset() < 1;
    // Meant for animations, but it also makes the list hold still for one render.
    if (isAtTop) list.current?.prepareForLayoutAnimationRender();
  }, [data]);
  return list;
}
