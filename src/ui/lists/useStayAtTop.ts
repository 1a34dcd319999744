import type { FlashListRef } from '@shopify/flash-list';
import {
  type Ref,
  type RefObject,
  useImperativeHandle,
  useInsertionEffect,
  useLayoutEffect,
  useRef,
} from 'react';

/**
 * The list scrolls along when items are prepended, to hold its visible rows in place. This stops it
 * from doing so while it is at the top, so that new items show. Pass the result to the list.
 *
 * A conversation passes the key of its newest message. It also returns to a new one from up to half
 * a screen away, which is about as far as the swipe that closes the keyboard scrolls it.
 */
export function useStayAtTop<Item>(
  data: readonly Item[],
  ref: Ref<FlashListRef<Item>> | undefined,
  newestKey?: string,
): RefObject<FlashListRef<Item> | null> {
  const list = useRef<FlashListRef<Item>>(null);
  const shown = useRef({ data, newestKey });
  const isReturning = useRef(false);
  useImperativeHandle<FlashListRef<Item> | null, FlashListRef<Item> | null>(
    ref,
    () => list.current,
  );
  // The list scrolls in its layout effects. Scrolling back afterwards would not do: Android runs
  // the two in the wrong order, and a list too short to scroll would not notice.
  useInsertionEffect(() => {
    if (shown.current.data === data) return;
    const isNews = shown.current.newestKey !== newestKey;
    shown.current = { data, newestKey };
    if (!list.current) return;
    const offset = list.current.getAbsoluteLastScrollOffset();
    if (offset >= (isNews ? list.current.getWindowSize().height / 2 : 1)) return;
    // Meant for animations, but it also makes the list hold still for one render.
    list.current.prepareForLayoutAnimationRender();
    isReturning.current = offset >= 1;
  }, [data, newestKey]);
  useLayoutEffect(() => {
    if (isReturning.current) list.current?.scrollToOffset({ animated: false, offset: 0 });
    isReturning.current = false;
  });
  return list;
}
