import { Icon, type IconProps } from './Icon';
import { CLIPBOARD } from './outlines';

export const OrderAcceptedIcon = (props: IconProps) => (
  <Icon {...props} line={`${CLIPBOARD}M16 28l6 6 11-12`} box={24} />
);
