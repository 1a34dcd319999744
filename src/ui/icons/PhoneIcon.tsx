import { Icon, type IconProps } from './Icon';

export const PhoneIcon = (props: IconProps) => (
  <Icon
    {...props}
    line="M17 6l5 10.5-5 4.5c2 4.5 5.5 8 10 10l4.5-5L42 31v7a4 4 0 0 1-4 4C21 42 6 27 6 10a4 4 0 0 1 4-4z"
  />
);
