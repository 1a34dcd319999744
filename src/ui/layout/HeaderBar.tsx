import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Touchable } from '@/ui/base/Touchable';
import { ArrowLeftIcon } from '@/ui/icons/ArrowLeftIcon';

interface HeaderBarProps {
  accessibilityHint?: string;
  accessibilityLabel?: string;
  children: ReactNode;
  disabled?: boolean;
  /**
   * Called for a press on the arrow or anywhere on the bar. Without it the bar is not pressable.
   */
  onPress?: () => void;
  showBackButton: boolean;
  testId: string;
}

export const BACK_BUTTON_WIDTH = 44;
/** Caps font scaling, so that a single-line title is not truncated too early. */
export const MAX_TITLE_FONT_SCALE = 1.4;

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    bar: {
      alignItems: 'center',
      backgroundColor: theme.headerBackgroundColor,
      flexDirection: 'row',
      minHeight: 48,
      paddingVertical: 2,
    },
    back: {
      alignItems: 'center',
      alignSelf: 'stretch',
      justifyContent: 'center',
      width: BACK_BUTTON_WIDTH,
    },
  });

/**
 * The bar at the top of a screen. A touch anywhere on it goes back; screen readers and the keyboard
 * get a separate back button and heading.
 */
export function HeaderBar({
  accessibilityHint,
  accessibilityLabel,
  children,
  disabled,
  onPress,
  showBackButton,
  testId,
}: HeaderBarProps) {
  const styles = useStyles(createStyles);
  const { headerIconFillColor } = useTheme();
  const { translate } = useIntl();
  if (!onPress) return <View style={styles.bar}>{children}</View>;
  const press = () => onPress();
  return (
    <Touchable
      accessible={false}
      accessibilityRole="none"
      // Without the arrow, the bar is the grip of a sheet and is held while dragging.
      dimsOnPress={showBackButton}
      disabled={disabled}
      isBack
      onPress={press}
      style={styles.bar}
      tabIndex={-1}
      testId="header-back-button"
    >
      {showBackButton && (
        <Touchable
          accessibilityHint={accessibilityHint ?? translate('cvl_aria_navigate_to_previous_screen')}
          accessibilityLabel={accessibilityLabel ?? translate('cvl_aria_go_back')}
          disabled={disabled}
          isBack
          onPress={press}
          style={styles.back}
          testId={testId}
        >
          <ArrowLeftIcon fill={headerIconFillColor} />
        </Touchable>
      )}
      {children}
    </Touchable>
  );
}
