import { Icon, type IconProps } from './Icon';

export const ExcessiveCorneringIcon = (props: IconProps) => (
  <Icon
    {...props}
    line="M7 42c0-13 14-12 14-21 0-6-4-9-5-15M39 42c0-9-4-12-4-21 0-6-5-9-7-15M23 42v-4M28 29v-4M26.5 16l-1.5-3"
  />
);
