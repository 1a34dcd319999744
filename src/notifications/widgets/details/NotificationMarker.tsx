import { useSelector } from 'react-redux';
import { selectFormatKnownAddress } from '@/addresses/state/addresses';
import { useIntl } from '@/intl/model/useIntl';
import { getMarkerIds } from '@/map/widgets/markers/getMarkerIds';
import { PIN_ANCHOR, PinIcon } from '@/map/widgets/markers/PinIcon';
import { MapMarker } from '@/platform/map/MapMarker';
import { useTheme } from '@/theme/ThemeContext';
import type { ObjectEvent } from '@/vocabulary/objectEvents';
import { formatObjectEventLocation, formatObjectEventMessage } from '../../model/formatObjectEvent';
import { NotificationsIcon } from '../NotificationsIcon';

export function NotificationMarker({ event }: { event: ObjectEvent }) {
  const theme = useTheme();
  const { localize } = useIntl();
  const formatKnownAddress = useSelector(selectFormatKnownAddress);
  const title = localize(formatObjectEventMessage, event);
  return (
    <MapMarker
      {...getMarkerIds('object-event-marker', event.eventId)}
      accessibilityLabel={title}
      anchor={PIN_ANCHOR}
      description={localize(formatObjectEventLocation, event, formatKnownAddress)}
      position={event.position}
      title={title}
    >
      <PinIcon
        discColor={theme.notificationsMarkerCircleBackgroundColor}
        fill={theme.notificationsMarkerBackgroundFill}
        stroke={theme.notificationsMarkerStroke}
        strokeWidth={theme.notificationsMarkerStrokeWidth}
      >
        <NotificationsIcon eventLevel={event.currentEventLevel} />
      </PinIcon>
    </MapMarker>
  );
}
