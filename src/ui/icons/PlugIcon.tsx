import { Icon, type IconProps } from './Icon';

export const PlugIcon = (props: IconProps) => (
  <Icon {...props} line="M17 5v11M31 5v11M10 16h28v5a14 14 0 0 1-28 0zM24 35v8" />
);
