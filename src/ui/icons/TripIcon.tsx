/*
 * Draws two map pins, a larger one marked A and a smaller one marked B.
 */
import { Icon, type IconProps } from './Icon';

export const TripIcon = (props: IconProps) => (
  <Icon
    {...props}
    fine="M17 44C8 36 4 31 4 24.5a13 13 0 0 1 26 0C30 31 26 36 17 44zM12.5 30 17 19l4.5 11M14 27h6M37 23c-5-4.5-8-7.5-8-12a8 8 0 0 1 16 0c0 4.5-3 7.5-8 12zM35.5 7v8M35.5 7h2a2 2 0 0 1 0 4h-2M35.5 11h2.5a2 2 0 0 1 0 4h-2.5"
  />
);
