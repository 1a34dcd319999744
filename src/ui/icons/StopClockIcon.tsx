import { Icon, type IconProps } from './Icon';
import { STOPWATCH } from './outlines';

export const StopClockIcon = (props: IconProps) => (
  <Icon {...props} line={`${STOPWATCH}M24 27v-8`} />
);
