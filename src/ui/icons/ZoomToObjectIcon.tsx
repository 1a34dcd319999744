/*
 * Draws four arrows that point from the corners towards the centre.
 */
import { Icon, type IconProps } from './Icon';

export const ZoomToObjectIcon = (props: IconProps) => (
  <Icon
    {...props}
    line="M6 6l12 12M18 8v10H8M42 6 30 18M30 8v10h10M6 42l12-12M18 40V30H8M42 42 30 30M30 40V30h10"
  />
);
