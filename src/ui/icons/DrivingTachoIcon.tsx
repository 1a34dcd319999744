import { Icon, type IconProps } from './Icon';
import { circle } from './outlines';

export const DrivingTachoIcon = (props: IconProps) => (
  <Icon {...props} line={circle(24, 24, 18)} solid={circle(24, 24, 6)} />
);
