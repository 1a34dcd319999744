import { Icon, type IconProps } from './Icon';

export const IgnitionIcon = (props: IconProps) => (
  <Icon {...props} line="M28 5 10 27h13l-3 16 18-22H25z" box={32} />
);
