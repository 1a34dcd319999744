/*
 * Draws four corner brackets as the `line` path around a car as the `fine` path.
 */
import { Icon, type IconProps } from './Icon';

export const ZoomToFitIcon = (props: IconProps) => (
  <Icon
    {...props}
    line="M5 13V5h8M35 5h8v8M43 35v8h-8M13 43H5v-8"
    fine="M16 23l2-6a3 3 0 0 1 3-2h6a3 3 0 0 1 3 2l2 6M15 23h18a2 2 0 0 1 2 2v7H13v-7a2 2 0 0 1 2-2zM16 32v3M32 32v3"
  />
);
