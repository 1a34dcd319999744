import { Icon, type IconProps } from './Icon';
import { circle } from './outlines';

export const PersonIcon = (props: IconProps) => (
  <Icon {...props} line={`${circle(24, 15, 8.5)}M7 42c1-10 8-14 17-14s16 4 17 14z`} />
);
