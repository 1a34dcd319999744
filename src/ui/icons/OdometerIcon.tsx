import { Icon, type IconProps } from './Icon';
import { box } from './outlines';

export const OdometerIcon = (props: IconProps) => (
  <Icon
    {...props}
    line={`${box(4, 13, 40, 22, 4)}M31 13v22`}
    fine={box(9.5, 19, 5, 10, 2.5) + box(20, 19, 5, 10, 2.5) + box(35, 19, 5, 10, 2.5)}
    box={32}
  />
);
