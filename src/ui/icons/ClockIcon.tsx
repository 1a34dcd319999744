import { Icon, type IconProps } from './Icon';
import { circle } from './outlines';

export const ClockIcon = (props: IconProps) => (
  <Icon {...props} line={`${circle(24, 24, 19)}M24 13v11h8`} />
);
