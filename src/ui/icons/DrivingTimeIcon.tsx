import { Icon, type IconProps } from './Icon';
import { STOPWATCH } from './outlines';

export const DrivingTimeIcon = (props: IconProps) => (
  <Icon {...props} line={STOPWATCH} solid="M24 27V17a10 10 0 0 1 10 10z" />
);
