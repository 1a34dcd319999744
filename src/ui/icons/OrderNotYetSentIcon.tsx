import { Icon, type IconProps } from './Icon';
import { CLIPBOARD } from './outlines';

export const OrderNotYetSentIcon = (props: IconProps) => (
  <Icon {...props} line={`${CLIPBOARD}M16 27v0.5M24 27v0.5M32 27v0.5`} box={24} />
);
