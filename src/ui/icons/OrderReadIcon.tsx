import { Icon, type IconProps } from './Icon';
import { CLIPBOARD, circle } from './outlines';

export const OrderReadIcon = (props: IconProps) => (
  <Icon
    {...props}
    line={CLIPBOARD}
    fine={`M13 27.5c3-4.5 7-6.5 11-6.5s8 2 11 6.5c-3 4.5-7 6.5-11 6.5s-8-2-11-6.5z${circle(24, 27.5, 2)}`}
  />
);
