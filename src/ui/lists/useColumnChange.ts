import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useInsertionEffect } from 'react';
import { afterInteractions } from '@/platform/afterInteractions';

/**
 * When a phone is turned, the list would keep its rows' old heights, with gaps between them, and its
 * scroll offset, at which there are other rows now.
 */
export function useColumnChange<Item>(
  list: RefObject<FlashListRef<Item> | null>,
  numColumns: number | undefined,
): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the rows move when the columns change
  useInsertionEffect(() => {
    const index = list.current?.getFirstVisibleIndex() ?? 0;
    list.current?.clearLayoutCacheOnUpdate();
    if (index <= 0) return;
    return afterInteractions(() => void list.current?.scrollToIndex({ animated: false, index }));
  }, [list, numColumns]);
}
