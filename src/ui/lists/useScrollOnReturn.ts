import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useContext, useEffect } from 'react';
import { afterInteractions } from '@/platform/afterInteractions';
import { isAndroid } from '@/platform/device';
import { ScreenFocusContext } from '@/ui/layout/ScreenFocusContext';

/**
 * When rows arrive above the visible ones, the list has its scroll view move along. On Android, a
 * scroll view ignores that until its screen is attached again, which is after the screen has caught
 * up. The list would stay blank until it is touched, so scroll to where it believes it is.
 */
export function useScrollOnReturn<Item>(list: RefObject<FlashListRef<Item> | null>): void {
  const isFocused = useContext(ScreenFocusContext);
  useEffect(() => {
    if (!isFocused || !isAndroid()) return;
    // A command sent in the same frame as the new rows would run before them.
    return afterInteractions(() => {
      const offset = list.current?.getAbsoluteLastScrollOffset() ?? 0;
      if (offset > 0) list.current?.scrollToOffset({ animated: false, offset });
    });
  }, [isFocused, list]);
}
