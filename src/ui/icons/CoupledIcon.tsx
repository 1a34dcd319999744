import { Icon, type IconProps } from './Icon';

export const CoupledIcon = (props: IconProps) => (
  <Icon
    {...props}
    line="M20 28a8.5 8.5 0 0 0 12 0l7.5-7.5a8.5 8.5 0 0 0-12-12L24 12M28 20a8.5 8.5 0 0 0-12 0l-7.5 7.5a8.5 8.5 0 0 0 12 12L24 36"
  />
);
