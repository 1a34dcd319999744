import type { ComponentProps } from 'react';
import { useSelector } from 'react-redux';
import { selectAddressesData } from '@/addresses/state/addresses';
import { useIntl } from '@/intl/model/useIntl';
import { useTimedIntl } from '@/intl/model/useTimedIntl';
import { selectCurrentMinute } from '@/intl/state/clock';
import { usePlaceControls } from '@/map/widgets/usePlaceControls';
import { useTheme } from '@/theme/ThemeContext';
import { LabelledCardRow } from '@/ui/layout/LabelledCardRow';
import { StyledCard } from '@/ui/layout/StyledCard';
import { StyledCardHeader } from '@/ui/layout/StyledCardHeader';
import { StyledCardRowIcon } from '@/ui/layout/StyledCardRowIcon';
import { StyledSplitCardContainer } from '@/ui/layout/StyledSplitCardContainer';
import { TextCardRow } from '@/ui/layout/TextCardRow';
import type { Order } from '@/vocabulary/orders';
import {
  formatOrderDestination,
  formatOrderLastModifiedTime,
  formatOrderPlannedTime,
  formatOrderStatus,
  formatOrderTimeWindow,
  formatOrderTitle,
  formatOrderTolerance,
} from '../../model/formatOrder';
import { OrderDestinationIcon } from '../OrderDestinationIcon';
import { OrderStatusIcon } from '../OrderStatusIcon';
import { OrderArrival } from './OrderArrival';

/** Shows `text` in full, or else a dash. */
const OrderCardRow = (props: ComponentProps<typeof TextCardRow>) => (
  <TextCardRow {...props} numberOfLines={null} />
);

function DestinationRow({ order }: { order: Order }) {
  const { cardIconFillColor, cardIconWidth } = useTheme();
  const { localize } = useIntl();
  const text = localize(formatOrderDestination, order, useSelector(selectAddressesData), '');
  const controls = usePlaceControls('orderDestination', {
    description: text,
    objectId: order.objectId ?? '',
    orderId: order.orderId ?? '',
    position: order.destinationAddress?.position,
  });
  return (
    <OrderCardRow
      controls={controls}
      icon={<OrderDestinationIcon fill={cardIconFillColor} order={order} size={cardIconWidth} />}
      labelKey="mdx_destination"
      showSeparator
      text={text}
    />
  );
}

export function OrderDetailCard({ order }: { order: Order }) {
  const { localize } = useTimedIntl();
  const now = useSelector(selectCurrentMinute);
  return (
    <StyledCard testId="order-detail-card">
      <StyledCardHeader>{localize(formatOrderTitle, order)}</StyledCardHeader>
      <StyledSplitCardContainer>
        <OrderCardRow
          icon={<StyledCardRowIcon icon={<OrderStatusIcon orderStatus={order.currentState} />} />}
          labelKey="mdx_orders_state"
          text={localize(formatOrderStatus, order)}
        />
        <OrderCardRow
          labelKey="mdx_orders_updated"
          showIcon={false}
          text={localize(formatOrderLastModifiedTime, order, now)}
        />
      </StyledSplitCardContainer>
      <StyledSplitCardContainer showSeparator>
        <OrderCardRow
          labelKey="mdx_orders_planned_date"
          text={localize(formatOrderPlannedTime, order)}
        />
        <LabelledCardRow labelKey="mdx_orders_details_eta" showIcon={false}>
          <OrderArrival order={order} />
        </LabelledCardRow>
      </StyledSplitCardContainer>
      <DestinationRow order={order} />
      <StyledSplitCardContainer showSeparator>
        <OrderCardRow
          labelKey="mdx_orders_details_tolerance"
          text={localize(formatOrderTolerance, order.arrivalTolerance)}
        />
        <OrderCardRow
          labelKey="mdx_orders_edit_order_time_window"
          showIcon={false}
          text={localize(formatOrderTimeWindow, order)}
        />
      </StyledSplitCardContainer>
      <OrderCardRow labelKey="mdx_orders_details_text" showSeparator text={order.description} />
    </StyledCard>
  );
}
