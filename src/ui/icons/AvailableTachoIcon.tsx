import { Icon, type IconProps } from './Icon';
import { box } from './outlines';

export const AvailableTachoIcon = (props: IconProps) => (
  <Icon {...props} line={`${box(7, 7, 34, 34, 1)}M8 40 40 8`} />
);
