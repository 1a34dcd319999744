import { Icon, type IconProps } from './Icon';

export const BellIcon = (props: IconProps) => (
  <Icon
    {...props}
    line="M9 35c3.5-3 4.5-7 4.5-14a10.5 10.5 0 0 1 21 0c0 7 1 11 4.5 14zM20 41c1 1.5 2.5 2 4 2s3-0.5 4-2M24 10.5V6"
  />
);
