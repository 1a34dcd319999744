import { cloneElement, type ReactElement } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Touchable } from '@/ui/base/Touchable';
import { getTestId } from '@/ui/base/testId';
import { CrossIcon } from '@/ui/icons/CrossIcon';
import type { StyledButtonProps } from './StyledButton';

interface StyledBottomButtonBarOverlayProps {
  children: readonly ReactElement<StyledButtonProps>[];
  /** Closes the overlay. Called after any button press, and by the close icon or the background. */
  onPress: () => void;
}

const createStyles = (theme: Theme) => {
  const gutter = px(theme.gridGutter);
  return StyleSheet.create({
    overlay: {
      backgroundColor: theme.bottomButtonBarBackgroundColor,
      borderTopColor: theme.borderColor,
      borderTopWidth: px(theme.borderWidth),
      flexShrink: 1,
    },
    buttons: { alignItems: 'center', gap: gutter, paddingHorizontal: 54, paddingVertical: gutter },
    close: {
      alignItems: 'center',
      height: 44,
      justifyContent: 'center',
      position: 'absolute',
      right: gutter / 2,
      top: gutter / 2,
      width: 44,
    },
  });
};

/** Replaces an overflowing button bar with a vertical list of all its buttons. */
export function StyledBottomButtonBarOverlay({
  children,
  onPress,
}: StyledBottomButtonBarOverlayProps) {
  const styles = useStyles(createStyles);
  const theme = useTheme();
  const { translate } = useIntl();
  return (
    <Pressable
      {...getTestId('bottom-button-bar-overlay')}
      accessible={false}
      onPress={onPress}
      style={styles.overlay}
      tabIndex={-1}
    >
      <ScrollView bounces={false} contentContainerStyle={styles.buttons}>
        {children.map((button) =>
          cloneElement(button, {
            onPress: (event) => {
              button.props.onPress?.(event);
              onPress();
            },
          }),
        )}
      </ScrollView>
      <Touchable
        accessibilityLabel={translate('cvl_aria_hide_overlay')}
        onPress={onPress}
        style={styles.close}
      >
        <CrossIcon
          fill={theme.bottomButtonBarCloseButtonIconFill}
          height={theme.bottomButtonBarCloseButtonIconHeight}
          width={theme.bottomButtonBarCloseButtonIconWidth}
        />
      </Touchable>
    </Pressable>
  );
}
