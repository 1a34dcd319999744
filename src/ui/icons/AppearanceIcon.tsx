import { Icon, type IconProps } from './Icon';

export const AppearanceIcon = (props: IconProps) => (
  <Icon
    {...props}
    line="M21 24 37.5 7.5a3.5 3.5 0 0 1 5 5L26 29M21 24c-5.5 0-8 3.5-8 7.5 0 3-2.5 5-7 5.5 3 3.5 7 5 11 5 6 0 10-4 9-13z"
  />
);
