import { Icon, type IconProps } from './Icon';
import { circle } from './outlines';

export const MenuVerticalIcon = (props: IconProps) => (
  <Icon {...props} solid={circle(9, 24, 5) + circle(24, 24, 5) + circle(39, 24, 5)} />
);
