/*
 * Draws the shared stopwatch with a check mark in place of hands.
 */
import { Icon, type IconProps } from './Icon';
import { STOPWATCH } from './outlines';

export const WorkFinishedIcon = (props: IconProps) => (
  <Icon {...props} line={`${STOPWATCH}M16.5 27.5l5.5 5.5 9.5-11`} />
);
