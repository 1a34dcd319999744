import { type ReactNode, useContext } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { Touchable } from '@/ui/base/Touchable';
import { FloatingActionsContext } from './floatingActions';

interface StyledFloatingActionButtonItemProps {
  disabled?: boolean;
  /** Closes the menu on press, for actions that navigate away. */
  hideOnPress?: boolean;
  label?: string;
  onPress?: () => void;
  onRenderIcon?: () => ReactNode;
  testId?: string;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    item: {
      alignItems: 'center',
      flexDirection: 'row',
      gap: px(theme.gridGutter),
      marginBottom: 20,
      // Centres the item above the larger main button.
      marginRight:
        (px(theme.floatingActionButtonWidth) - px(theme.floatingActionButtonItemWidth)) / 2,
    },
    itemDisabled: { opacity: Number(theme.buttonDisabledOpacity) },
    label: {
      ...theme.fonts.boldRegularBody,
      backgroundColor: theme.cardBackgroundColor,
      borderRadius: px(theme.borderRadius),
      color: theme.floatingActionButtonItemLabelTextColor,
      flexShrink: 1,
      overflow: 'hidden',
      paddingHorizontal: px(theme.gridGutter),
      paddingVertical: px(theme.gridGutter) / 2,
    },
    button: {
      alignItems: 'center',
      backgroundColor: theme.floatingActionButtonItemBackgroundColor,
      borderRadius: px(theme.floatingActionButtonItemBorderRadius),
      boxShadow: `2px 2px 3px ${theme.floatingActionButtonItemBoxShadowColor}`,
      height: px(theme.floatingActionButtonItemHeight),
      justifyContent: 'center',
      width: px(theme.floatingActionButtonItemWidth),
    },
  });

/** One action of a floating action button. The label is part of the touch target. */
export function StyledFloatingActionButtonItem({
  disabled = false,
  hideOnPress = false,
  label,
  onPress,
  onRenderIcon,
  testId = 'floating-action-button-item',
}: StyledFloatingActionButtonItemProps) {
  const styles = useStyles(createStyles);
  const { animation, close } = useContext(FloatingActionsContext);
  const rise = animation?.interpolate({ inputRange: [0, 1], outputRange: [40, 0] }) ?? 0;
  return (
    <Animated.View style={{ opacity: animation, transform: [{ translateY: rise }] }}>
      <Touchable
        accessibilityLabel={label}
        disabled={disabled}
        onPress={() => {
          if (hideOnPress) close();
          onPress?.();
        }}
        style={[styles.item, disabled && styles.itemDisabled]}
        testId={testId}
      >
        {Boolean(label) && (
          <Text numberOfLines={1} style={styles.label}>
            {label}
          </Text>
        )}
        <View style={styles.button}>{onRenderIcon?.()}</View>
      </Touchable>
    </Animated.View>
  );
}
