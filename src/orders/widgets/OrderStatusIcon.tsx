import type { ComponentType } from 'react';
import { CancelIcon } from '@/ui/icons/CancelIcon';
import { CheckCircleOutlineIcon } from '@/ui/icons/CheckCircleOutlineIcon';
import { DeliveryIcon } from '@/ui/icons/DeliveryIcon';
import { DepartureFromDestinationIcon } from '@/ui/icons/DepartureFromDestinationIcon';
import { DestinationFlagIcon } from '@/ui/icons/DestinationFlagIcon';
import { DrivingTimeIcon } from '@/ui/icons/DrivingTimeIcon';
import type { IconProps } from '@/ui/icons/Icon';
import { OrderAcceptedIcon } from '@/ui/icons/OrderAcceptedIcon';
import { OrderDeliveryIcon } from '@/ui/icons/OrderDeliveryIcon';
import { OrderDiscardedIcon } from '@/ui/icons/OrderDiscardedIcon';
import { OrderNotYetSentIcon } from '@/ui/icons/OrderNotYetSentIcon';
import { OrderPickupIcon } from '@/ui/icons/OrderPickupIcon';
import { OrderReadIcon } from '@/ui/icons/OrderReadIcon';
import { OrderReceivedIcon } from '@/ui/icons/OrderReceivedIcon';
import { OrderRejectedIcon } from '@/ui/icons/OrderRejectedIcon';
import { OrderResumedIcon } from '@/ui/icons/OrderResumedIcon';
import { OrderSentIcon } from '@/ui/icons/OrderSentIcon';
import { OrderSuspendedIcon } from '@/ui/icons/OrderSuspendedIcon';
import { PickupIcon } from '@/ui/icons/PickupIcon';
import { TimerFinishedIcon } from '@/ui/icons/TimerFinishedIcon';
import { TimerIcon } from '@/ui/icons/TimerIcon';
import type { Order, OrderStates } from '@/vocabulary/orders';

const ICONS: Readonly<Record<OrderStates, ComponentType<IconProps>>> = {
  UNSENT: OrderNotYetSentIcon,
  SENT: OrderSentIcon,
  RECEIVED: OrderReceivedIcon,
  READ: OrderReadIcon,
  ACCEPTED: OrderAcceptedIcon,
  SUSPENDED: OrderSuspendedIcon,
  RESUMED: OrderResumedIcon,
  CANCELLED: CancelIcon,
  REJECTED: OrderRejectedIcon,
  DISCARDED: OrderDiscardedIcon,
  COMPLETED: CheckCircleOutlineIcon,

  SERVICE_STARTED: TimerIcon,
  SERVICE_ARRIVAL: DestinationFlagIcon,
  SERVICE_BEGIN: DrivingTimeIcon,
  SERVICE_COMPLETED: TimerFinishedIcon,
  SERVICE_DEPARTED: DepartureFromDestinationIcon,

  // The hand truck is empty before a pickup and loaded after it; a delivery is the reverse.
  PICKUP_STARTED: OrderPickupIcon,
  PICKUP_ARRIVAL: DestinationFlagIcon,
  PICKUP_BEGIN: PickupIcon,
  PICKUP_COMPLETED: OrderDeliveryIcon,
  PICKUP_DEPARTED: DepartureFromDestinationIcon,

  DELIVERY_STARTED: OrderDeliveryIcon,
  DELIVERY_ARRIVAL: DestinationFlagIcon,
  DELIVERY_START: DeliveryIcon,
  DELIVERY_COMPLETED: OrderPickupIcon,
  DELIVERY_DEPARTED: DepartureFromDestinationIcon,
};

interface OrderStatusIconProps extends IconProps {
  orderStatus: Order['currentState'];
}

export function OrderStatusIcon({ orderStatus, ...props }: OrderStatusIconProps) {
  // The service may know states that this build does not.
  const Icon = (orderStatus && ICONS[orderStatus]) || OrderNotYetSentIcon;
  return <Icon {...props} />;
}
