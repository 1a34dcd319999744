import { useRef } from 'react';
import type { PressableInstance, ScrollViewInstance, ScrollViewProps } from 'react-native';

const MARGIN = 16;

/** Keeps the `selectedRef` element in view when a panel opens below the scroll view. */
export function useRevealSelection() {
  const scrollView = useRef<ScrollViewInstance>(null);
  const selectedRef = useRef<PressableInstance>(null);
  const offset = useRef(0);

  const onScroll: ScrollViewProps['onScroll'] = ({ nativeEvent }) => {
    offset.current = nativeEvent.contentOffset.y;
  };
  const onLayout = () =>
    selectedRef.current?.measureInWindow((_x, top, _width, height) =>
      scrollView.current?.measureInWindow((_viewX, viewTop, _viewWidth, viewHeight) => {
        const hidden = top + height + MARGIN - (viewTop + viewHeight);
        if (hidden > 0) scrollView.current?.scrollTo({ y: offset.current + hidden });
      }),
    );
  return [selectedRef, { onLayout, onScroll, ref: scrollView, scrollEventThrottle: 16 }] as const;
}
