import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { selectRovantaUsersData } from '@/account/state/rovantaUsers';
import { selectFormatKnownAddress } from '@/addresses/state/addresses';
import { OPEN_ORDER_ACTION, OPEN_ORDER_ACTION_NOTIFICATION_ORDER } from '@/core/analyticsEvents';
import { combineStrings } from '@/core/strings';
import { useIntl } from '@/intl/model/useIntl';
import { usePlaceControls } from '@/map/widgets/usePlaceControls';
import { navigationService } from '@/navigation/model/navigationService';
import { createSelectOrderByOrderId } from '@/orders/state/orders';
import { useTheme } from '@/theme/ThemeContext';
import { StyledButtonPrimary } from '@/ui/controls/StyledButtonPrimary';
import { OrdersIcon } from '@/ui/icons/OrdersIcon';
import { PositionIcon } from '@/ui/icons/PositionIcon';
import { SingleCheckmarkIcon } from '@/ui/icons/SingleCheckmarkIcon';
import { getActionIconProps } from '@/ui/layout/cardStyles';
import { LabelledCardRow } from '@/ui/layout/LabelledCardRow';
import { StyledCard } from '@/ui/layout/StyledCard';
import { StyledCardHeader } from '@/ui/layout/StyledCardHeader';
import { StyledCardRow } from '@/ui/layout/StyledCardRow';
import { StyledCardRowLabel } from '@/ui/layout/StyledCardRowLabel';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import type { ObjectEvent } from '@/vocabulary/objectEvents';
import {
  formatObjectEventLevel,
  formatObjectEventLocation,
  formatObjectEventMessage,
  formatObjectEventPositionTime,
  formatObjectEventResolutionStatus,
  formatObjectEventTime,
} from '../../model/formatObjectEvent';
import {
  getObjectEventChange,
  getObjectEventOrderId,
  type ObjectEventChange,
} from '../../model/objectEvents';
import { NotificationsIcon } from '../NotificationsIcon';
import { useObjectEventAction } from '../useObjectEventAction';

interface EventProps {
  event: ObjectEvent;
}

function NotificationMessageElement({ event }: EventProps) {
  const theme = useTheme();
  const { localize, translate } = useIntl();
  const orderId = getObjectEventOrderId(event);
  const order = useSelector(createSelectOrderByOrderId(orderId));
  const openOrder = order && {
    accessibilityLabel: translate('app_open_order'),
    analytics: { event: OPEN_ORDER_ACTION, params: OPEN_ORDER_ACTION_NOTIFICATION_ORDER },
    icon: <OrdersIcon {...getActionIconProps(theme)} />,
    onPress: () => navigationService.navigate('orderDetails', { orderId }),
    testId: 'open-order-details-notification-message',
  };
  const time = localize(formatObjectEventTime, event, '');
  return (
    <StyledCardRow
      controls={[openOrder]}
      icon={<NotificationsIcon eventLevel={event.originalEventLevel} />}
      label={<StyledCardRowLabel>{translate('mdx_event')}</StyledCardRowLabel>}
    >
      <StyledCardRowText numberOfLines={null}>
        {combineStrings([time, localize(formatObjectEventMessage, event, '')], ', ')}
      </StyledCardRowText>
    </StyledCardRow>
  );
}

function NotificationLocationElement({ event }: EventProps) {
  const { localize } = useIntl();
  const formatKnownAddress = useSelector(selectFormatKnownAddress);
  const description = localize(formatObjectEventLocation, event, formatKnownAddress);
  const { objectId, position } = event;
  const controls = usePlaceControls('notification', { description, objectId, position });
  return (
    <LabelledCardRow controls={controls} Icon={PositionIcon} labelKey="mdx_location" showSeparator>
      <StyledCardRowText numberOfLines={null}>
        {combineStrings([localize(formatObjectEventPositionTime, event, ''), description], ', ')}
      </StyledCardRowText>
    </LabelledCardRow>
  );
}

function ActionRow({ change, eventId }: { change: ObjectEventChange; eventId: string }) {
  const { disabled, label, onPress } = useObjectEventAction(eventId, change);
  return (
    <StyledCardRow showSeparator>
      <StyledButtonPrimary disabled={disabled} onPress={onPress} style={styles.button}>
        {label}
      </StyledButtonPrimary>
    </StyledCardRow>
  );
}

function NotificationStatusElement({ event }: EventProps) {
  const { localize } = useIntl();
  const users = useSelector(selectRovantaUsersData);
  const resolution = localize(formatObjectEventResolutionStatus, event, users, '');
  const change = getObjectEventChange(event);
  if (!resolution && change) return <ActionRow change={change} eventId={event.eventId} />;
  if (!resolution && !event.resolved) return null;
  return (
    <LabelledCardRow Icon={SingleCheckmarkIcon} labelKey="mdx_notifications_solved" showSeparator>
      <StyledCardRowText>{resolution}</StyledCardRowText>
    </LabelledCardRow>
  );
}

export function NotificationCard({ event }: EventProps) {
  const { localize } = useIntl();
  return (
    <StyledCard testId="notification-card">
      <StyledCardHeader>{localize(formatObjectEventLevel, event)}</StyledCardHeader>
      <NotificationMessageElement event={event} />
      <NotificationLocationElement event={event} />
      <NotificationStatusElement event={event} />
    </StyledCard>
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'flex-end' } });
