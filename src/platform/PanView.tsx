import { useRef } from 'react';
import { Animated } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import { NATIVE_DRIVER } from './nativeDriver';
import { PAN_THRESHOLD, type PanViewProps } from './panTypes';

/** Must enclose every `PanView`. */
export { GestureHandlerRootView as PanRoot } from 'react-native-gesture-handler';

const FIELDS = {
  x: { position: 'absoluteX', translation: 'translationX', velocity: 'velocityX' },
  y: { position: 'absoluteY', translation: 'translationY', velocity: 'velocityY' },
} as const;

/** An animated view that reports drags along one axis. */
export function PanView({ axis, children, onEnd, onMove, onStart, style, testID }: PanViewProps) {
  const { position, translation, velocity } = FIELDS[axis];
  const slack: [number, number] = [-PAN_THRESHOLD[axis], PAN_THRESHOLD[axis]];
  const origin = useRef(0);
  const pan = usePanGesture({
    ...(axis === 'x' ? { activeOffsetX: slack, failOffsetY: slack } : { activeOffsetY: slack }),
    disableReanimated: true,
    onActivate: (event) => onStart?.(Math.sign(event[position] - origin.current)),
    onBegin: (event) => {
      origin.current = event[position];
    },
    onDeactivate: (event) => onEnd({ translation: event[translation], velocity: event[velocity] }),
    onUpdate:
      typeof onMove === 'function'
        ? (event) => onMove(event[translation])
        : Animated.event([{ nativeEvent: { handlerData: { [translation]: onMove } } }], {
            useNativeDriver: NATIVE_DRIVER,
          }),
    testID,
    useAnimated: typeof onMove !== 'function',
  });
  return (
    <GestureDetector gesture={pan}>
      <Animated.View collapsable={false} style={style}>
        {children}
      </Animated.View>
    </GestureDetector>
  );
}
