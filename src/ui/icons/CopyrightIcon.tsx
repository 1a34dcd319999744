import { Icon, type IconProps } from './Icon';
import { circle } from './outlines';

export const CopyrightIcon = (props: IconProps) => (
  <Icon {...props} line={`${circle(24, 24, 19)}M30 18.5a8 8 0 1 0 0 11`} />
);
