/*
 * Draws a box body on two wheels, with a support leg at the left.
 */
import { Icon, type IconProps } from './Icon';
import { box, circle } from './outlines';

export const TrailerIcon = (props: IconProps) => (
  <Icon
    {...props}
    line={`${box(4, 8, 40, 23, 3)}${circle(27, 37, 4)}${circle(38, 37, 4)}M10 31v10M7 41h6`}
  />
);
