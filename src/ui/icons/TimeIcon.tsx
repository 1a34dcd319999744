/*
 * Draws a circle with two clock hands that meet at its centre.
 */
import { Icon, type IconProps } from './Icon';
import { circle } from './outlines';

export const TimeIcon = (props: IconProps) => (
  <Icon {...props} line={`${circle(24, 24, 19)}M24 12v12l8 8`} />
);
