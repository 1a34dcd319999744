import { useTheme } from '@/theme/ThemeContext';
import { DoubleCheckmarkIcon } from '@/ui/icons/DoubleCheckmarkIcon';
import { SingleCheckmarkIcon } from '@/ui/icons/SingleCheckmarkIcon';
import { StyledCircleIcon } from '@/ui/icons/StyledCircleIcon';
import type { ObjectEvent } from '@/vocabulary/objectEvents';
import { NotificationsIcon } from '../NotificationsIcon';

const SIZE = { height: '24', width: '24' };

export function NotificationCircleIcon({ objectEvent }: { objectEvent: ObjectEvent }) {
  const { notificationsIconAcknowledged, notificationsIconResolved } = useTheme();
  const { acknowledged, originalEventLevel, resolved } = objectEvent;
  const checkmark = acknowledged ? (
    <DoubleCheckmarkIcon {...SIZE} fill={notificationsIconAcknowledged} />
  ) : (
    <SingleCheckmarkIcon {...SIZE} fill={notificationsIconResolved} />
  );
  return (
    <StyledCircleIcon>
      {resolved ? checkmark : <NotificationsIcon {...SIZE} eventLevel={originalEventLevel} />}
    </StyledCircleIcon>
  );
}
