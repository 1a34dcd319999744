import { type ReactNode, useContext, useState } from 'react';
import { Animated, Pressable, StyleSheet, useAnimatedValue, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import { ignorePress } from '@/platform/ignorePress';
import { NATIVE_DRIVER } from '@/platform/nativeDriver';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles } from '@/theme/ThemeContext';
import { getTestId } from '@/ui/base/testId';
import { RowContext } from './RowContext';

interface StyledSwipeRowProps {
  /** The visible row. */
  children: ReactNode;
  disabled?: boolean;
  /** What lies behind the row; its end is uncovered, `HIDDEN_ITEM_WIDTH` wide. */
  onRenderHiddenItem?: () => ReactNode;
}

export const HIDDEN_ITEM_WIDTH = 120;

/** A throw goes on for this share of a second. */
const FLING_SECONDS = 0.1;

/**
 * Leaves the way up and down to the browser, so that a finger on a row still scrolls the list. The
 * detector's own property for it is lost with every change of the gesture.
 */
const SCROLLING = { touchAction: 'pan-y' } as const;

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    row: { backgroundColor: theme.styledSwipeListBackgroundColor, overflow: 'hidden' },
    hidden: { ...StyleSheet.absoluteFill, zIndex: 0 },
    // A chosen or a disabled row would let the hidden item show through.
    visible: { backgroundColor: theme.listItemBackgroundColor, zIndex: 1 },
  });

const clamp = (shift: number): number => Math.min(0, Math.max(-HIDDEN_ITEM_WIDTH, shift));

function SwipeRow({ children, onRenderHiddenItem }: StyledSwipeRowProps) {
  const styles = useStyles(createStyles);
  const [isOpen, setIsOpen] = useState(false);
  const shift = useAnimatedValue(0);
  const rest = isOpen ? -HIDDEN_ITEM_WIDTH : 0;

  const settle = (toValue: number) => {
    setIsOpen(toValue !== 0);
    Animated.spring(shift, {
      bounciness: 0,
      speed: 20,
      toValue,
      useNativeDriver: NATIVE_DRIVER,
    }).start();
  };
  const pan = usePanGesture({
    ...SCROLLING,
    ...getTestId('swipe-row'),
    activeOffsetX: [-10, 10],
    disableReanimated: true,
    failOffsetY: [-10, 10],
    onDeactivate: ({ translationX, velocityX }) => {
      ignorePress();
      const target = rest + translationX + velocityX * FLING_SECONDS;
      settle(target < -HIDDEN_ITEM_WIDTH / 2 ? -HIDDEN_ITEM_WIDTH : 0);
    },
    onUpdate: ({ translationX }) => shift.setValue(clamp(rest + translationX)),
  });

  return (
    <View style={styles.row}>
      <GestureDetector gesture={pan}>
        <Animated.View style={[styles.visible, { transform: [{ translateX: shift }] }]}>
          {children}
          {isOpen && (
            <Pressable
              accessible={false}
              onPress={() => settle(0)}
              style={StyleSheet.absoluteFill}
              tabIndex={-1}
            />
          )}
        </Animated.View>
      </GestureDetector>
      <View
        onBlur={() => settle(0)}
        onFocus={() => settle(-HIDDEN_ITEM_WIDTH)}
        style={styles.hidden}
      >
        {onRenderHiddenItem?.()}
      </View>
    </View>
  );
}

/** A list row that is pushed aside to get at an action behind it; the keyboard's focus opens it too. */
export function StyledSwipeRow({ disabled = false, ...props }: StyledSwipeRowProps) {
  const row = useContext(RowContext);
  return disabled ? props.children : <SwipeRow key={row} {...props} />;
}
