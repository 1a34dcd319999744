import { Icon, type IconProps } from './Icon';

export const DoubleCheckmarkIcon = (props: IconProps) => (
  <Icon {...props} line="M16 26l9 9 19-20M4 27l7.5 7.5M20 24.5 28.5 15.5" />
);
