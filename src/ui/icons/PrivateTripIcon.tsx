import { Icon, type IconProps } from './Icon';
import { SMALL_CAR } from './outlines';

export const PrivateTripIcon = (props: IconProps) => (
  <Icon {...props} fine={`M17 43H9V22M4 25 22 8l14 13M30 14V8h5v10${SMALL_CAR}`} box={32} />
);
