import { Icon, type IconProps } from './Icon';
import { CLIPBOARD } from './outlines';

export const OrderSentIcon = (props: IconProps) => (
  <Icon {...props} line={`${CLIPBOARD}M24 37V20M17 27l7-7 7 7`} box={24} />
);
