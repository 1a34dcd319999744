import { Icon, type IconProps } from './Icon';

export const NoPositionIcon = (props: IconProps) => (
  <Icon
    {...props}
    line="M6 12l12-5 12 5 12-5v29l-12 5-12-5-12 5zM19 19a5 5 0 1 1 7.5 4.4c-1.8 1-2.5 1.9-2.5 3.6M24 33v0.5"
  />
);
