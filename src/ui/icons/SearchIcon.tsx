import { Icon, type IconProps } from './Icon';
import { circle } from './outlines';

export const SearchIcon = (props: IconProps) => (
  <Icon {...props} line={`${circle(21, 21, 14)}M31.5 31.5 42 42`} box={32} />
);
