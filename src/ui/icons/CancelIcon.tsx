import { Icon, type IconProps } from './Icon';

export const CancelIcon = (props: IconProps) => (
  <Icon
    {...props}
    solid="M14.1 7 24 16.9 33.9 7l7.1 7.1L31.1 24l9.9 9.9-7.1 7.1L24 31.1 14.1 41 7 33.9 16.9 24 7 14.1z"
  />
);
