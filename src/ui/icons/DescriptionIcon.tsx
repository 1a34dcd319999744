import { Icon, type IconProps } from './Icon';
import { box, circle } from './outlines';

export const DescriptionIcon = (props: IconProps) => (
  <Icon {...props} solid={circle(24, 24, 20) + circle(24, 14.5, 3) + box(21.5, 21, 5, 14, 2.5)} />
);
