import { Icon, type IconProps } from './Icon';
import { HAND_TRUCK } from './outlines';

export const PickupIcon = (props: IconProps) => <Icon {...props} line={HAND_TRUCK} />;
