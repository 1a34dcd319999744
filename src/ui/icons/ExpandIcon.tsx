import { Icon, type IconProps } from './Icon';

export const ExpandIcon = (props: IconProps) => (
  <Icon {...props} line="M27 21 41 7M30 7h11v11M21 27 7 41M18 41H7V30" />
);
