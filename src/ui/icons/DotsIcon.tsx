import { Icon, type IconProps } from './Icon';
import { circle } from './outlines';

export const DotsIcon = (props: IconProps) => (
  <Icon {...props} solid={circle(24, 10, 4) + circle(24, 24, 4) + circle(24, 38, 4)} />
);
