import { Icon, type IconProps } from './Icon';
import { box } from './outlines';

export const AssetGroupsIcon = (props: IconProps) => (
  <Icon
    {...props}
    line={`${box(4, 15, 21, 8, 1.5)}${box(23, 36, 21, 8, 1.5)}M8 7.5a9 9 0 0 1 13 0M27 28.5a9 9 0 0 1 13 0`}
  />
);
