import { useSelector } from 'react-redux';
import { createSelectAddressByAddressId } from '@/addresses/state/addresses';
import { AddressCircleIcon } from '@/addresses/widgets/AddressCircleIcon';
import { px } from '@/theme/px';
import { PositionIcon } from '@/ui/icons/PositionIcon';
import type { Order } from '@/vocabulary/orders';

interface OrderDestinationIconProps {
  fill: string;
  order: Order | undefined;
  size: string;
}

/** The coloured badge of a saved address, or a pin for any other place. */
export function OrderDestinationIcon({ fill, order, size }: OrderDestinationIconProps) {
  const address = useSelector(createSelectAddressByAddressId(order?.destinationAddress?.addressId));
  return address ? (
    <AddressCircleIcon color={address.color} size={px(size)} />
  ) : (
    <PositionIcon fill={fill} height={size} width={size} />
  );
}
