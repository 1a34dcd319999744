import { Icon, type IconProps } from './Icon';
import { CLIPBOARD } from './outlines';

export const OrderSuspendedIcon = (props: IconProps) => (
  <Icon {...props} line={`${CLIPBOARD}M19.5 21v14M28.5 21v14`} />
);
