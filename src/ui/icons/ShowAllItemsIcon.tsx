import { Icon, type IconProps } from './Icon';

export const ShowAllItemsIcon = (props: IconProps) => (
  <Icon
    {...props}
    line="M20 20 7 7M7 17V7h10M28 20 41 7M31 7h10v10M20 28 7 41M17 41H7V31M28 28l13 13M41 31v10H31"
    box={24}
  />
);
