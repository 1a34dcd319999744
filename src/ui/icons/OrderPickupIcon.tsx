import { Icon, type IconProps } from './Icon';
import { HAND_TRUCK } from './outlines';

export const OrderPickupIcon = (props: IconProps) => <Icon {...props} line={HAND_TRUCK} box={24} />;
