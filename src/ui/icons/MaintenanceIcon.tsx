import { Icon, type IconProps } from './Icon';

export const MaintenanceIcon = (props: IconProps) => (
  <Icon
    {...props}
    line="M41.5 14A11 11 0 0 1 27 27.5L14 41a5 5 0 0 1-7-7l13.5-13A11 11 0 0 1 34 6.5L27.5 13l1.5 6 6 1.5z"
  />
);
