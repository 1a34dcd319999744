import type { ReactElement } from 'react';
import { type GestureResponderEvent, StyleSheet } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import type { EventParameters } from '@/platform/analytics';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { Touchable } from '@/ui/base/Touchable';

/** An action that a card row offers. */
export interface StyledCardRowControl {
  accessibilityLabel?: string;
  /** What a press is counted as. */
  analytics?: { event?: string; params?: EventParameters };
  /** In the theme's `cardActionButtonIcon...` colour and size; without one there is no button. */
  icon?: ReactElement;
  onPress?: (event: GestureResponderEvent) => void;
  /** The higher, the further left. */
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

export function StyledCardRowActionButton({
  accessibilityLabel,
  analytics,
  icon,
  onPress,
  testId = 'action-button',
}: StyledCardRowControl) {
  const styles = useStyles(createStyles);
  const { translate } = useIntl();
  if (!icon) return null;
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
