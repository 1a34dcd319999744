import { Icon, type IconProps } from './Icon';
import { HAND_TRUCK } from './outlines';

export const OrderDeliveryIcon = (props: IconProps) => (
  <Icon {...props} line={`${HAND_TRUCK}M18 17l17-5 4.5 15-17 5z`} box={24} />
);
