/*
 * Defines the description of a row's action and renders it as a themed button. `StyledCardRow`
 * sorts these descriptions and spreads each into a button. The press goes to the caller's handler,
 * and the optional analytics event is handed to `Touchable`.
 */
import type { ReactElement } from 'react';
import { type GestureResponderEvent, StyleSheet } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import type { EventParameters } from '@/platform/analytics';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { Touchable } from '@/ui/base/Touchable';

export interface StyledCardRowControl {
  /**
   * Defaults to the translated "show details" text, so any other action needs its own label.
   */
  accessibilityLabel?: string;
  /** The analytics event to track on press. */
  analytics?: { event?: string; params?: EventParameters };
  /**
   * Style it with the theme's `cardActionButtonIcon...` values. The button is hidden without it.
   */
  icon?: ReactElement;
  onPress?: (event: GestureResponderEvent) => void;
  /** Higher values go further left. */
  sortOrder?: number;
  testId?: string;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    button: {
      alignItems: 'center',
      backgroundColor: theme.cardActionButtonBackground,
      borderRadius: px(theme.cardActionButtonBorderRadius),
      height: px(theme.cardActionButtonHeight),
      justifyContent: 'center',
      width: px(theme.cardActionButtonWidth),
    },
  });

/**
 * `sortOrder` is not read here, as the row has already sorted by it.
 */
export function StyledCardRowActionButton({
  accessibilityLabel,
  analytics,
  icon,
  onPress,
  testId = 'action-button',
}: StyledCardRowControl) {
  const styles = useStyles(createStyles);
  const { translate } = useIntl();
  // Follows the hooks, which must run even for a hidden button.
  if (!icon) return null;
  // The touch area extends 4 beyond each side. Neighbours in a row are 10 apart, so two areas take
  // up 8 of that and do not overlap.
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel ?? translate('cvl_aria_show_details')}
      event={analytics?.event}
      eventParams={analytics?.params}
      hitSlop={4}
      onPress={onPress}
      style={styles.button}
      testId={testId}
    >
      {icon}
    </Touchable>
  );
}
