import { Icon, type IconProps } from './Icon';
import { circle } from './outlines';

export const StreetViewIcon = (props: IconProps) => (
  <Icon
    {...props}
    line={`${circle(24, 8.5, 4.5)}M20 35l-1-7h-2v-6a5 5 0 0 1 5-5h4a5 5 0 0 1 5 5v6h-2l-1 7zM14 32c-5 1-8 2.7-8 5 0 3.5 8 6 18 6s18-2.5 18-6c0-2.3-3-4-8-5`}
  />
);
