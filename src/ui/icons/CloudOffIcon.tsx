import { Icon, type IconProps } from './Icon';

export const CloudOffIcon = (props: IconProps) => (
  <Icon
    {...props}
    line="M14 38a9.5 9.5 0 0 1-1.5-18.8A12 12 0 0 1 35.5 18 10 10 0 0 1 36 38zM7 7l34 34"
    box={24}
  />
);
