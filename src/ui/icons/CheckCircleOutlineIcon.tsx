import { Icon, type IconProps } from './Icon';
import { circle } from './outlines';

export const CheckCircleOutlineIcon = (props: IconProps) => (
  <Icon {...props} line={`${circle(24, 24, 19)}M15 24.5l6.5 6.5L33 18`} box={24} />
);
