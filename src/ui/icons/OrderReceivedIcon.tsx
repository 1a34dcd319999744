import { Icon, type IconProps } from './Icon';
import { CLIPBOARD } from './outlines';

export const OrderReceivedIcon = (props: IconProps) => (
  <Icon {...props} line={`${CLIPBOARD}M24 19v17M17 29l7 7 7-7`} box={24} />
);
