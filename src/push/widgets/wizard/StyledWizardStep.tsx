/*
 * Gives a slide the width of a page and fades it in while it is the current one.
 */
import { type ReactNode, useEffect } from 'react';
import { Animated } from 'react-native';
import { NATIVE_DRIVER } from '@/platform/nativeDriver';
import { useAnimatedValue } from '@/ui/base/useAnimatedValue';

interface StyledWizardStepProps {
  children: ReactNode;
  isActive: boolean;
  width: number;
}

const INACTIVE_OPACITY = 0.8;
const FADE_DURATION = 250;

export function StyledWizardStep({ children, isActive, width }: StyledWizardStepProps) {
  // Starts inactive, so the first slide fades in too, from 0.8 to 1. Inactive slides stay visible
  // during a swipe but are hidden from screen readers.
  const opacity = useAnimatedValue(INACTIVE_OPACITY);
  useEffect(() => {
    Animated.timing(opacity, {
      duration: FADE_DURATION,
      toValue: isActive ? 1 : INACTIVE_OPACITY,
      useNativeDriver: NATIVE_DRIVER,
    }).start();
  }, [isActive, opacity]);
  return (
    <Animated.View aria-hidden={!isActive} style={{ height: '100%', opacity, width }}>
      {children}
    </Animated.View>
  );
}
