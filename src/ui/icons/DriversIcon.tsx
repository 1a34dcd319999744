import { Icon, type IconProps } from './Icon';
import { circle } from './outlines';

export const DriversIcon = (props: IconProps) => (
  <Icon
    {...props}
    line={`${circle(24, 11, 6.5)}M5 42c0-12 7-18 19-18s19 6 19 18M14 42a10 8 0 0 1 20 0M24 34v8`}
  />
);
