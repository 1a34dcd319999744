/*
 * Draws the icon button shared by the message actions and decides when it can be pressed. The
 * caller passes the icon, the label and its own state; the connection state is read from the store
 * here. A spinner takes the place of the icon while the request runs.
 */
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { selectAppNetworkIsConnected } from '@/core/state/app';
import { useIntl } from '@/intl/model/useIntl';
import { keepFocus } from '@/platform/keepFocus';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Touchable } from '@/ui/base/Touchable';
import { StyledSpinner } from '@/ui/controls/StyledSpinner';
import type { IconProps } from '@/ui/icons/Icon';

interface MessageActionButtonProps {
  /**
   * For the caller's own reasons, such as having nothing to mark. Being busy or offline is added
   * below.
   */
  disabled?: boolean;
  icon: ComponentType<IconProps>;
  isBusy: boolean;
  /**
   * A translation key. The button shows no text, so the translated label is what a screen reader
   * announces.
   */
  labelKey: string;
  onPress: () => void;
  testId: string;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    button: {
      alignItems: 'center',
      backgroundColor: theme.buttonPrimaryBackgroundColor,
      borderRadius: px(theme.messageSendBarButtonBorderRadius),
      height: 40,
      justifyContent: 'center',
      width: 40,
    },
    disabled: {
      backgroundColor: theme.buttonDefaultDisabledBackgroundColor,
      opacity: Number(theme.buttonDisabledOpacity),
    },
  });

/** A round button that sends a request. Disabled while that runs, and while offline. */
export function MessageActionButton({
  disabled = false,
  icon: Icon,
  isBusy,
  labelKey,
  ...props
}: MessageActionButtonProps) {
  const styles = useStyles(createStyles);
  const theme = useTheme();
  const { translate } = useIntl();
  const isConnected = useSelector(selectAppNetworkIsConnected);
  // One reason is enough, and all three look the same except that `isBusy` also shows the spinner.
  const isDisabled = disabled || isBusy || !isConnected;
  // `hitSlop` adds 4 on each side, so the button of 40 by 40 takes touches on 48 by 48.
  return (
    <Touchable
      {...props}
      {...keepFocus}
      accessibilityLabel={translate(labelKey)}
      disabled={isDisabled}
      hitSlop={4}
      style={[styles.button, isDisabled && styles.disabled]}
    >
      {isBusy ? (
        <StyledSpinner size="small" />
      ) : (
        <Icon
          fill={isDisabled ? theme.defaultTextColor : theme.messageSendBarIconFillColor}
          height={theme.messageSendBarIconHeight}
          width={theme.messageSendBarIconWidth}
        />
      )}
    </Touchable>
  );
}
