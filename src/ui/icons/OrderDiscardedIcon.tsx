import { Icon, type IconProps } from './Icon';
import { circle } from './outlines';

export const OrderDiscardedIcon = (props: IconProps) => (
  <Icon {...props} line={`${circle(24, 24, 19)}M11 11l26 26`} />
);
