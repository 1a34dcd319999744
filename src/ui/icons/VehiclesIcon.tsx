/*
 * Draws two cars, the rear one left open where the front one would cover it.
 */
import { Icon, type IconProps } from './Icon';

export const VehiclesIcon = (props: IconProps) => (
  <Icon
    {...props}
    line="M8 30l2.5-7A4 4 0 0 1 14.3 20h8.4a4 4 0 0 1 3.8 3L29 30M7 30h23a3 3 0 0 1 3 3v7H4v-7a3 3 0 0 1 3-3zM8 40v3M29 40v3M18 13l1.5-4.3A4 4 0 0 1 23.3 6h10.4a4 4 0 0 1 3.8 2.7L40 16h1a3 3 0 0 1 3 3v9h-4M40 28v3"
  />
);
