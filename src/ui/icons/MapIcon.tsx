import { Icon, type IconProps } from './Icon';
import { circle, FOLDED_MAP } from './outlines';

export const MapIcon = (props: IconProps) => (
  <Icon {...props} line={FOLDED_MAP} solid={circle(24, 21, 3.5)} />
);
