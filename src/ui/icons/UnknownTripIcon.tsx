/*
 * Draws a question mark inside an open arc, with the small car at the lower right.
 */
import { Icon, type IconProps } from './Icon';
import { SMALL_CAR } from './outlines';

export const UnknownTripIcon = (props: IconProps) => (
  <Icon
    {...props}
    fine={`M17 39A18 18 0 1 1 40 22M16 17a6 6 0 1 1 8.5 5.5c-2 1-2.5 2-2.5 4${SMALL_CAR}`}
    box={32}
  />
);
