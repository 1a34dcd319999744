import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { subscribe } from '@/core/eventBus';
import { NAVIGATION_PRESSED_WHEN_FOCUSED } from '@/core/topics';
import { useIntl } from '@/intl/model/useIntl';
import { NATIVE_DRIVER } from '@/platform/nativeDriver';
import { ownLayer } from '@/platform/ownLayer';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Touchable } from '@/ui/base/Touchable';
import { useAnimatedValue } from '@/ui/base/useAnimatedValue';
import { useBackButton } from '@/ui/base/useBackButton';
import { PlusIcon } from '@/ui/icons/PlusIcon';
import { FloatingActionsContext } from './floatingActions';

interface StyledFloatingActionButtonProps {
  /** `StyledFloatingActionButtonItem`s. */
  children?: ReactNode;
  /** Renders the icon, which turns by 45 degrees on opening. Defaults to a plus. */
  onRenderIcon?: (state: { isOpen: boolean }) => ReactNode;
  testId?: string;
}

const createStyles = (theme: Theme) => {
  const gutter = px(theme.gridGutter);
  return StyleSheet.create({
    layer: { ...StyleSheet.absoluteFill, zIndex: 4 },
    backdrop: {
      ...StyleSheet.absoluteFill,
      ...ownLayer,
      backgroundColor: theme.modalOverlayBackground,
    },
    backdropPress: { flex: 1 },
    actions: {
      alignItems: 'flex-end',
      bottom: 2 * gutter,
      // Keeps the actions after the button in keyboard focus order.
      flexDirection: 'column-reverse',
      position: 'absolute',
      right: 2 * gutter,
    },
    items: { alignItems: 'flex-end' },
    button: {
      alignItems: 'center',
      backgroundColor: theme.floatingActionButtonBackgroundColor,
      borderRadius: px(theme.floatingActionButtonBorderRadius),
      boxShadow: `1px 2px 5px ${theme.floatingActionButtonBoxShadowColor}`,
      height: px(theme.floatingActionButtonHeight),
      justifyContent: 'center',
      width: px(theme.floatingActionButtonWidth),
    },
  });
};

/**
 * A floating button that expands into a list of actions. Closes on a second press, a backdrop
 * press, the back button or a press on the active tab.
 */
export function StyledFloatingActionButton({
  children,
  onRenderIcon,
  testId = 'floating-action-button',
}: StyledFloatingActionButtonProps) {
  const styles = useStyles(createStyles);
  const { floatingActionButtonIconFillColor } = useTheme();
  const { translate } = useIntl();
  const [isOpen, setIsOpen] = useState(false);
  const [areItemsMounted, setAreItemsMounted] = useState(false);
  const animation = useAnimatedValue(0);
  const close = () => setIsOpen(false);

  useEffect(() => {
    if (isOpen) setAreItemsMounted(true);
    const movement = Animated.timing(animation, {
      duration: 150,
      toValue: isOpen ? 1 : 0,
      useNativeDriver: NATIVE_DRIVER,
    });
    movement.start(({ finished }) => {
      if (finished && !isOpen) setAreItemsMounted(false);
    });
    return () => movement.stop();
  }, [animation, isOpen]);

  useBackButton(() => {
    close();
    return true;
  }, isOpen);
  useEffect(() => {
    if (isOpen) return subscribe(NAVIGATION_PRESSED_WHEN_FOCUSED, () => setIsOpen(false));
  }, [isOpen]);

  const turn = animation.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '45deg'] });
  return (
    <View accessibilityViewIsModal={isOpen} pointerEvents="box-none" style={styles.layer}>
      {areItemsMounted && (
        <Animated.View style={[styles.backdrop, { opacity: animation }]}>
          <Pressable
            accessible={false}
            onPress={close}
            style={styles.backdropPress}
            tabIndex={-1}
          />
        </Animated.View>
      )}
      <View pointerEvents="box-none" style={styles.actions}>
        <Touchable
          accessibilityLabel={translate(
            isOpen ? 'cvl_aria_hide_overlay' : 'cvl_aria_show_all_buttons',
          )}
          accessibilityState={{ expanded: isOpen }}
          onPress={() => setIsOpen(!isOpen)}
          style={styles.button}
          testId={testId}
        >
          <Animated.View style={{ transform: [{ rotate: turn }] }}>
            {onRenderIcon?.({ isOpen }) ?? (
              <PlusIcon fill={floatingActionButtonIconFillColor} height="30" width="30" />
            )}
          </Animated.View>
        </Touchable>
        {areItemsMounted && (
          <View pointerEvents="box-none" style={styles.items}>
            <FloatingActionsContext value={{ animation, close }}>{children}</FloatingActionsContext>
          </View>
        )}
      </View>
    </View>
  );
}
