import { Icon, type IconProps } from './Icon';
import { box } from './outlines';

export const AssetIcon = (props: IconProps) => (
  <Icon
    {...props}
    line={`${box(6, 33, 36, 10, 2)}M9.9 12.9a20 20 0 0 1 28.2 0M15.5 18.5a12 12 0 0 1 17 0M24 25v0.5`}
  />
);
