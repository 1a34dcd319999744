import { type ReactNode, useContext, useLayoutEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { NATIVE_DRIVER } from '@/platform/nativeDriver';
import { PanView } from '@/platform/PanView';
import type { PanRelease } from '@/platform/panTypes';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles } from '@/theme/ThemeContext';
import { getTestId } from '@/ui/base/testId';
import { useAnimatedValue } from '@/ui/base/useAnimatedValue';
import { RowContext } from './RowContext';

interface StyledSwipeRowProps {
  /** The visible row. */
  children: ReactNode;
  disabled?: boolean;
  /** Renders the content behind the row. A swipe reveals its last `HIDDEN_ITEM_WIDTH` pixels. */
  onRenderHiddenItem?: () => ReactNode;
}

export const HIDDEN_ITEM_WIDTH = 120;

/** How far ahead the release velocity is projected. */
const FLING_SECONDS = 0.1;

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    row: { backgroundColor: theme.styledSwipeListBackgroundColor, overflow: 'hidden' },
    hidden: { ...StyleSheet.absoluteFill, zIndex: 0 },
    // Opaque, because selected and disabled rows are translucent and would show the hidden item.
    visible: { backgroundColor: theme.listItemBackgroundColor, zIndex: 1 },
  });

const clamp = (shift: number): number => Math.min(0, Math.max(-HIDDEN_ITEM_WIDTH, shift));

function SwipeRow({ children, onRenderHiddenItem }: StyledSwipeRowProps) {
  const styles = useStyles(createStyles);
  const row = useContext(RowContext);
  const [openRow, setOpenRow] = useState<string>();
  const isOpen = openRow === row;
  const shift = useAnimatedValue(0);
  const rest = isOpen ? -HIDDEN_ITEM_WIDTH : 0;

  // Closes when the row is recycled. Remounting it instead would slow down scrolling.
  useLayoutEffect(() => {
    if (openRow === undefined || openRow === row) return;
    shift.setValue(0);
    setOpenRow(undefined);
  }, [openRow, row, shift]);

  const settle = (toValue: number) => {
    setOpenRow(toValue === 0 ? undefined : row);
    Animated.spring(shift, {
      bounciness: 0,
      speed: 20,
      toValue,
      useNativeDriver: NATIVE_DRIVER,
    }).start();
  };
  const release = ({ translation, velocity }: PanRelease) => {
    const target = rest + translation + velocity * FLING_SECONDS;
    settle(target < -HIDDEN_ITEM_WIDTH / 2 ? -HIDDEN_ITEM_WIDTH : 0);
  };

  return (
    <View style={styles.row}>
      <PanView
        {...getTestId('swipe-row')}
        axis="x"
        onEnd={release}
        onMove={(translation) => shift.setValue(clamp(rest + translation))}
        style={[styles.visible, { transform: [{ translateX: shift }] }]}
      >
        {children}
        {isOpen && (
          <Pressable
            accessible={false}
            onPress={() => settle(0)}
            style={StyleSheet.absoluteFill}
            tabIndex={-1}
          />
        )}
      </PanView>
      {/* Keyed, so that the focus does not pass to another item's action. */}
      <View
        // VoiceOver would press the row that covers it, which has an accessibility action instead.
        accessibilityElementsHidden={!isOpen}
        key={row}
        onBlur={() => settle(0)}
        onFocus={() => settle(-HIDDEN_ITEM_WIDTH)}
        style={styles.hidden}
      >
        {onRenderHiddenItem?.()}
      </View>
    </View>
  );
}

/** A list row that reveals an action when swiped, or when the action gets keyboard focus. */
export function StyledSwipeRow({ disabled = false, ...props }: StyledSwipeRowProps) {
  return disabled ? props.children : <SwipeRow {...props} />;
}
