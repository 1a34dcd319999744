/*
 * Draws a tyre's cross-section with an exclamation mark inside and tread below.
 */
import { Icon, type IconProps } from './Icon';

export const TpmsIcon = (props: IconProps) => (
  <Icon
    {...props}
    line="M15 7C9 14 6 20 6 27c0 5 2 8 6 11h24c4-3 6-6 6-11 0-7-3-13-9-20M15 38v4M24 38v4M33 38v4M24 12v12M24 30v0.5"
  />
);
