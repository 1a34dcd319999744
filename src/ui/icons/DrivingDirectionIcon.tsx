import { Icon, type IconProps } from './Icon';

export const DrivingDirectionIcon = (props: IconProps) => (
  <Icon {...props} line="M24 6l15 35-15-7-15 7z" solid="M24 6l15 35-15-7-15 7z" />
);
