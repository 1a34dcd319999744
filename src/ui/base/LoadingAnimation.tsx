import { useContext, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { NATIVE_DRIVER } from '@/platform/nativeDriver';
import { Circle, Path } from '@/platform/svg';
import { useTheme } from '@/theme/ThemeContext';
import {
  EMBLEM_DESTINATION,
  EMBLEM_ROAD_WIDTH,
  EMBLEM_ROADS,
  EMBLEM_SIZE,
} from '@/ui/icons/emblemShapes';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { ScreenFocusContext } from '@/ui/layout/ScreenFocusContext';

const LOOP_DURATION = 1800;
const DIM = 0.2;

/** Lights up the emblem's parts in sequence, from the first road to the destination. */
const lightUp = (part: number) => ({
  inputRange: [0, 0.15 + part * 0.15, 0.3 + part * 0.15, 0.75 + part * 0.08, 1],
  outputRange: [DIM, DIM, 1, 1, DIM],
});

interface LoadingAnimationProps {
  style?: StyleProp<ViewStyle>;
}

export function LoadingAnimation({ style }: LoadingAnimationProps) {
  const color = useTheme().loadingScreenIndicatorColor;
  const [progress] = useState(() => new Animated.Value(0));
  const isShown = useContext(ScreenFocusContext);

  useEffect(() => {
    // The store of a hidden screen is paused, so there the loading would never end.
    if (!isShown) return;
    // The native driver begins every round at the value where the first one began.
    progress.setValue(0);
    // `isInteraction: false`, or this endless loop would block work queued after interactions.
    const loop = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration: LOOP_DURATION,
        easing: Easing.linear,
        isInteraction: false,
        useNativeDriver: NATIVE_DRIVER,
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [isShown, progress]);

  const parts = [
    ...EMBLEM_ROADS.map((road) => (
      <Path
        key={road}
        d={road}
        fill="none"
        stroke={color}
        strokeLinecap="round"
        strokeWidth={EMBLEM_ROAD_WIDTH}
      />
    )),
    <Circle key="destination" {...EMBLEM_DESTINATION} fill={color} />,
  ];

  return (
    <View style={[styles.square, style]}>
      {parts.map((part, index) => (
        <Animated.View
          key={part.key}
          style={[StyleSheet.absoluteFill, { opacity: progress.interpolate(lightUp(index)) }]}
        >
          <SvgIcon height="100%" viewBox={`0 0 ${EMBLEM_SIZE} ${EMBLEM_SIZE}`} width="100%">
            {part}
          </SvgIcon>
        </Animated.View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ square: { aspectRatio: 1 } });
