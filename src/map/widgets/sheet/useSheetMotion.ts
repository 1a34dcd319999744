import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, useWindowDimensions } from 'react-native';
import { NATIVE_DRIVER } from '@/platform/nativeDriver';
import type { PanHandlers } from '@/platform/panTypes';
import { useAnimatedValue } from '@/ui/base/useAnimatedValue';
import { getStopAfterDrag, type SheetStop } from '../../model/sheet';

const SPRING = {
  friction: 12,
  restDisplacementThreshold: 1,
  restSpeedThreshold: 20,
  tension: 68,
  useNativeDriver: NATIVE_DRIVER,
};

/**
 * Moves a sheet between its stops. `offsets` are their distances from the top, and `undefined`
 * until the sheet has been measured.
 */
export function useSheetMotion(
  offsets: Readonly<Record<SheetStop, number>> | undefined,
  onHide: () => void,
) {
  const base = useAnimatedValue(useWindowDimensions().height);
  const drag = useAnimatedValue(0);
  const [move, setMove] = useState<{ stop: SheetStop; velocity?: number }>({ stop: 'compact' });
  // Between the two upper stops, one view fades into the other.
  const [content, setContent] = useState<'both' | 'compact' | 'full'>('compact');
  const { stop } = move;

  const moveTo = (target: SheetStop, velocity?: number) => {
    if ((target === 'full') !== (stop === 'full')) setContent('both');
    setMove({ stop: target, velocity });
  };

  const settle = useEffectEvent(() => (stop === 'hidden' ? onHide() : setContent(stop)));
  const toValue = offsets?.[stop];
  useEffect(() => {
    if (toValue === undefined) return;
    const spring = Animated.spring(base, { ...SPRING, toValue, velocity: move.velocity });
    spring.start(({ finished }) => finished && settle());
    return () => spring.stop();
  }, [base, move, toValue]);

  const pan: PanHandlers = {
    onStart: (direction) => {
      base.stopAnimation();
      if (stop === 'full' || direction < 0) setContent('both');
    },
    // A value, so that the sheet follows the finger while a large fleet keeps JavaScript busy.
    onMove: drag,
    onEnd: (release) => {
      // Added natively, because phones report the value of `base` late when JavaScript is busy.
      base.setOffset(release.translation);
      base.flattenOffset();
      drag.setValue(0);
      moveTo(getStopAfterDrag(stop, release), release.velocity);
    },
  };

  const offset = Animated.add(base, drag).interpolate({
    extrapolateLeft: 'clamp',
    inputRange: [0, 1],
    outputRange: [0, 1],
  });
  return { content, moveTo, offset, pan, stop };
}
