import { StyleSheet } from 'react-native';
import { useIntl } from '@/intl/model/useIntl';
import type { Theme } from '@/theme/defaultTheme';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { DoubleCheckmarkIcon } from '@/ui/icons/DoubleCheckmarkIcon';
import { LabelledIcon } from '@/ui/icons/LabelledIcon';
import { SingleCheckmarkIcon } from '@/ui/icons/SingleCheckmarkIcon';
import { StyledCircleIcon } from '@/ui/icons/StyledCircleIcon';
import type { ObjectEvent } from '@/vocabulary/objectEvents';
import { formatObjectEventLevel } from '../../model/formatObjectEvent';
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
  const { localize, translate } = useIntl();
  const { acknowledged, originalEventLevel, resolved } = objectEvent;
  const label = resolved
    ? translate('mdx_notifications_solved')
    : localize(formatObjectEventLevel, objectEvent);
  const checkmark = acknowledged ? (
    <DoubleCheckmarkIcon {...SIZE} fill={notificationsIconAcknowledged} />
  ) : (
    <SingleCheckmarkIcon {...SIZE} fill={notificationsIconResolved} />
  );
  return (
    <LabelledIcon label={label}>
      <StyledCircleIcon style={styles.circle}>
        {resolved ? checkmark : <NotificationsIcon {...SIZE} eventLevel={originalEventLevel} />}
      </StyledCircleIcon>
    </LabelledIcon>
  );
}
