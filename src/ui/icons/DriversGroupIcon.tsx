import { Icon, type IconProps } from './Icon';
import { circle } from './outlines';

export const DriversGroupIcon = (props: IconProps) => (
  <Icon
    {...props}
    line={`${circle(18, 16, 7)}M4 40c1-9 6-13 14-13s13 4 14 13M31 9.5a7 7 0 0 1 0 13M36 28.5c5 1.5 7.5 5.5 8 11.5`}
  />
);
