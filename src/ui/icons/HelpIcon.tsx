import { Icon, type IconProps } from './Icon';

export const HelpIcon = (props: IconProps) => (
  <Icon {...props} line="M14.5 16.5a9.5 9.5 0 1 1 13.5 8.6c-2.8 1.4-4 3.2-4 6.4M24 40v0.5" />
);
