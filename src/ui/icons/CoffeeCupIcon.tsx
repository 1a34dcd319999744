import { Icon, type IconProps } from './Icon';

export const CoffeeCupIcon = (props: IconProps) => (
  <Icon
    {...props}
    line="M8 12h26v13a10 10 0 0 1-10 10h-6A10 10 0 0 1 8 25zM34 15h3a5 5 0 0 1 0 11h-3M6 42h32"
  />
);
