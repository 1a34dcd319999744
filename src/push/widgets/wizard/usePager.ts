import { useEffect, useRef, useState } from 'react';
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollViewInstance,
} from 'react-native';
import { useLatest } from '@/ui/base/useLatest';

/** A page becomes the current one when this much of it is in view. */
const VISIBLE_SHARE = 0.9;

/** Pages a horizontal `ScrollView`, which takes `ref`, `onLayout` and `onScroll`. */
export function usePager(onChange: (index: number, previous: number) => void) {
  const ref = useRef<ScrollViewInstance>(null);
  const [index, setIndex] = useState(0);
  const [width, setWidth] = useState(0);

  const latestIndex = useLatest(index);
  useEffect(() => {
    ref.current?.scrollTo({ animated: false, x: latestIndex.current * width });
  }, [latestIndex, width]);

  return {
    index,
    ref,
    width,
    /** Jumps over the pages in between, which would otherwise each become current. */
    goTo: (target: number) =>
      ref.current?.scrollTo({ animated: Math.abs(target - index) === 1, x: target * width }),
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width),
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const isResizing = Math.abs(nativeEvent.layoutMeasurement.width - width) > 1;
      const position = nativeEvent.contentOffset.x / width;
      const nearest = Math.round(position);
      if (isResizing || nearest === index || Math.abs(position - nearest) > 1 - VISIBLE_SHARE)
        return;
      setIndex(nearest);
      onChange(nearest, index);
    },
  };
}
