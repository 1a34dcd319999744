import { Icon, type IconProps } from './Icon';
import { BANNER } from './outlines';

export const DestinationFlagIcon = (props: IconProps) => (
  <Icon {...props} line="M6 6v36M42 6v36" solid={BANNER} box={24} />
);
