import { Icon, type IconProps } from './Icon';
import { CLIPBOARD } from './outlines';

export const OrdersIcon = (props: IconProps) => (
  <Icon {...props} line={`${CLIPBOARD}M16 21h16M16 28h16M16 35h9`} />
);
