import { Icon, type IconProps } from './Icon';
import { box } from './outlines';

export const LockIcon = (props: IconProps) => (
  <Icon {...props} line={`${box(9, 21, 30, 22, 4)}M15.5 21v-6.5a8.5 8.5 0 0 1 17 0V21M24 30v4`} />
);
