import { StyleSheet } from 'react-native';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { DoubleCheckmarkIcon } from '@/ui/icons/DoubleCheckmarkIcon';
import { SingleCheckmarkIcon } from '@/ui/icons/SingleCheckmarkIcon';
import { StyledCircleIcon } from '@/ui/icons/StyledCircleIcon';
import type { ObjectEvent } from '@/vocabulary/objectEvents';
import { NotificationsIcon } from '../NotificationsIcon';

const SIZE = { height: '24', width: '24' };

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    circle: {
      backgroundColor: theme.notificationsCircleBackgroundColor,
      borderColor: theme.notificationsCircleBorderColor,
    },
  });

export function NotificationCircleIcon({ objectEvent }: { objectEvent: ObjectEvent }) {
  const styles = useStyles(createStyles);
  const { notificationsIconAcknowledged, notificationsIconResolved } = useTheme();
  const { acknowledged, originalEventLevel, resolved } = objectEvent;
  const checkmark = acknowledged ? (
    <DoubleCheckmarkIcon {...SIZE} fill={notificationsIconAcknowledged} />
  ) : (
    <SingleCheckmarkIcon {...SIZE} fill={notificationsIconResolved} />
  );
  return (
    <StyledCircleIcon style={styles.circle}>
      {resolved ? checkmark : <NotificationsIcon {...SIZE} eventLevel={originalEventLevel} />}
    </StyledCircleIcon>
  );
}
