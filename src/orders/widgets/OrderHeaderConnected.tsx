import { useSelector } from 'react-redux';
import { useIntl } from '@/intl/model/useIntl';
import { useTheme } from '@/theme/ThemeContext';
import { useBackButton } from '@/ui/base/useBackButton';
import { NewOrderIcon } from '@/ui/icons/NewOrderIcon';
import { StyledCircleIcon } from '@/ui/icons/StyledCircleIcon';
import { ImageHeader } from '@/ui/layout/ImageHeader';
import { formatOrderNumber, formatOrderStatus } from '../model/formatOrder';
import { createSelectOrderByOrderId } from '../state/orders';
import { OrderStatusCircleIcon } from './OrderStatusCircleIcon';

interface OrderHeaderProps {
  /** Replaces going back one screen, for the header and for the system's back button. */
  onPress?: () => void;
  /** Empty for an order that has not been saved yet. */
  orderId?: string | null;
}

export function OrderHeaderConnected({ onPress, orderId }: OrderHeaderProps) {
  const { localize, translate } = useIntl();
  const { orderCircleIconColor } = useTheme();
  const order = useSelector(createSelectOrderByOrderId(orderId));
  useBackButton(() => {
    onPress?.();
    return true;
  }, onPress !== undefined);

  return orderId ? (
    <ImageHeader
      icon={<OrderStatusCircleIcon isLarge orderStatus={order?.currentState} />}
      onPress={onPress}
      subTitle={localize(formatOrderStatus, order)}
      title={formatOrderNumber(order)}
    />
  ) : (
    <ImageHeader
      icon={
        <StyledCircleIcon>
          <NewOrderIcon fill={orderCircleIconColor} height="30" width="30" />
        </StyledCircleIcon>
      }
      onPress={onPress}
      title={translate('mdx_orders_new')}
    />
  );
}
