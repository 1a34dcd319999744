import { Icon, type IconProps } from './Icon';

export const ChevronIcon = (props: IconProps) => (
  <Icon {...props} line="M24 40V9M11 21.5 24 8.5l13 13" />
);
