import { Icon, type IconProps } from './Icon';

export const NotificationListResolveItem = (props: IconProps) => (
  <Icon {...props} line="M6 11h36M6 22h22M6 33h10M23 34l6.5 6.5L42 27" />
);
