import { Icon, type IconProps } from './Icon';

export const NewOrderIcon = (props: IconProps) => (
  <Icon
    {...props}
    line="M22 43H11a4 4 0 0 1-4-4V9a4 4 0 0 1 4-4h22a4 4 0 0 1 4 4v14M15 15h14M15 24h9M36 30v14M29 37h14"
    box={22}
  />
);
