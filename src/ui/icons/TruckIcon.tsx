/*
 * Draws a truck from the front, with windscreen line, lights, wheels and mirrors.
 */
import { Icon, type IconProps } from './Icon';
import { box } from './outlines';

export const TruckIcon = (props: IconProps) => (
  <Icon
    {...props}
    line={`${box(11, 5, 26, 32, 4)}M11 21h26M21 30h6M16 29.5v0.5M32 29.5v0.5M15 37v6M33 37v6M11 11H6v7M37 11h5v7`}
  />
);
