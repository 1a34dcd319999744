/*
 * Draws the shared stopwatch with two pause bars in place of hands.
 */
import { Icon, type IconProps } from './Icon';
import { STOPWATCH } from './outlines';

export const WorkPauseIcon = (props: IconProps) => (
  <Icon {...props} line={`${STOPWATCH}M20 22v10M28 22v10`} />
);
