/*
 * Renders one pressable button for a single event and a single change. The component keeps no
 * state: useObjectEventAction turns the event id and the change into a label, a press handler and
 * two flags, and the markup maps these onto the button. While the change is in progress a spinner
 * takes the place of the text, so the label is also passed as the accessibility label and the
 * button keeps its name.
 */
import { StyleSheet } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { Touchable } from '@/ui/base/Touchable';
import { StyledSpinner } from '@/ui/controls/StyledSpinner';
import { HIDDEN_ITEM_WIDTH } from '@/ui/lists/StyledSwipeRow';
import type { ObjectEventChange } from '../../model/objectEvents';
import { useObjectEventAction } from '../useObjectEventAction';

interface NotificationsListItemResolveProps {
  change: ObjectEventChange;
  eventId: string;
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    button: {
      alignItems: 'center',
      alignSelf: 'flex-end',
      backgroundColor: theme.notificationListItemResolveBackground,
      flex: 1,
      justifyContent: 'center',
      width: HIDDEN_ITEM_WIDTH,
    },
    disabled: { opacity: Number(theme.buttonDisabledOpacity) },
    label: { ...theme.fonts.boldRegularBody, color: theme.notificationListItemResolveFontColor },
  });

/** The button that a swipe reveals behind a row. */
export function NotificationsListItemResolveConnected({
  change,
  eventId,
}: NotificationsListItemResolveProps) {
  const styles = useStyles(createStyles);
  // The spinner takes its colour as a prop and not from the style sheet, so the theme value is
  // read directly.
  const { notificationListItemResolveFontColor } = useTheme();
  // disabled also covers the offline case, in which the dimmed button still shows its label and
  // not the spinner.
  const { disabled, isBusy, label, onPress } = useObjectEventAction(eventId, change);
  return (
    <Touchable
      accessibilityLabel={label}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, disabled && styles.disabled]}
      testId="notifications-list-item-resolve"
    >
      {isBusy ? (
        <StyledSpinner color={notificationListItemResolveFontColor} size="small" />
      ) : (
        <Text numberOfLines={1} style={styles.label}>
          {label}
        </Text>
      )}
    </Touchable>
  );
}
