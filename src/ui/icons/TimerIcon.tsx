/*
 * Draws the shared stopwatch with one hand pointing up from its centre.
 */
import { Icon, type IconProps } from './Icon';
import { STOPWATCH } from './outlines';

export const TimerIcon = (props: IconProps) => (
  <Icon {...props} line={`${STOPWATCH}M24 27v-8`} box={24} />
);
