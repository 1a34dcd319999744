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
  /** The arrow and the whole bar lead back. Without it the bar is no button. */
  onPress?: () => void;
  showBackButton: boolean;
  testId: string;
}

export const BACK_BUTTON_WIDTH = 44;
/** A title that has one line says more in letters that do not grow without end. */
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
 * The bar on top of a screen. A thumb finds the way back anywhere on it; a screen reader and the
 * keyboard find the arrow, and the title as a heading.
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
      disabled={disabled}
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
