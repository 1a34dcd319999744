import { Icon, type IconProps } from './Icon';

export const DecoupledIcon = (props: IconProps) => (
  <Icon
    {...props}
    line="M34 26l5.5-5.5a8.5 8.5 0 0 0-12-12L22 14M14 22l-5.5 5.5a8.5 8.5 0 0 0 12 12L26 34M15 6v6M6 15h6M33 42v-6M42 33h-6"
  />
);
