import { Icon, type IconProps } from './Icon';

export const NotificationIcon = (props: IconProps) => (
  <Icon
    {...props}
    line="M20.5 8a4 4 0 0 1 7 0l15 27a4 4 0 0 1-3.5 6H9a4 4 0 0 1-3.5-6zM24 18v10M24 34v0.5"
  />
);
