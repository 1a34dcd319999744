import { Icon, type IconProps } from './Icon';

export const ClockForwardIcon = (props: IconProps) => (
  <Icon {...props} line="M42.5 26A18.5 18.5 0 1 1 38 11.5l4 4M42 6.5v9h-9M24 14v10h7" />
);
