import type { Theme } from '@/theme/defaultTheme';
import { useTheme } from '@/theme/ThemeContext';
import type { IconProps } from '@/ui/icons/Icon';
import { NotificationIcon } from '@/ui/icons/NotificationIcon';
import { EventLevels } from '@/vocabulary/objectEvents';

interface NotificationsIconProps extends Pick<IconProps, 'height' | 'style' | 'width'> {
  eventLevel?: string;
}

const getColors = (theme: Theme): Readonly<Record<string, string>> => ({
  [EventLevels.NOTICE]: theme.notificationsIconNotice,
  [EventLevels.WARNING]: theme.notificationsIconWarning,
  [EventLevels.ALARM1]: theme.notificationsIconAlarm1,
  [EventLevels.ALARM2]: theme.notificationsIconAlarm2,
  [EventLevels.ALARM3]: theme.notificationsIconAlarm3,
});

/** Colour-coded by event level. */
export function NotificationsIcon({
  eventLevel = EventLevels.NOTICE,
  height,
  style,
  width,
}: NotificationsIconProps) {
  const theme = useTheme();
  return (
    <NotificationIcon
      fill={getColors(theme)[eventLevel] ?? theme.notificationsIconMessage}
      height={height || theme.notificationsIconHeight}
      style={style}
      width={width || theme.notificationsIconWidth}
    />
  );
}
