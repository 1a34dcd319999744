import { useEffect, useEffectEvent, useRef } from 'react';
import { Animated, View, type ViewInstance } from 'react-native';
import type { PanViewProps } from './panTypes';
import { trackPan } from './trackPan.web';

export const PanRoot = View;

const STYLES: Readonly<Record<PanViewProps['axis'], object>> = {
  x: { touchAction: 'pan-y', userSelect: 'none' },
  y: { touchAction: 'none', userSelect: 'none' },
};

/** Uses pointer events, because the gesture library would add 50 KB to the download. */
export function PanView({ axis, children, onEnd, onMove, onStart, style }: PanViewProps) {
  const view = useRef<ViewInstance>(null);
  const start = useEffectEvent((direction: number) => onStart?.(direction));
  const move = useEffectEvent((translation: number) =>
    typeof onMove === 'function' ? onMove(translation) : onMove.setValue(translation),
  );
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    if (!(view.current instanceof HTMLElement)) return;
    return trackPan(view.current, axis, { end, move, start });
  }, [axis]);
  return (
    <Animated.View ref={view} style={[STYLES[axis], style]}>
      {children}
    </Animated.View>
  );
}
