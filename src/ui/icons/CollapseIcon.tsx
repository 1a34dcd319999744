import { Icon, type IconProps } from './Icon';

export const CollapseIcon = (props: IconProps) => (
  <Icon {...props} line="M41 7 27 21M27 10v11h11M7 41l14-14M10 27h11v11" />
);
