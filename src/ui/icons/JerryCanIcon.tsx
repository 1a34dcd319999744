import { Icon, type IconProps } from './Icon';

export const JerryCanIcon = (props: IconProps) => (
  <Icon
    {...props}
    line="M9 20 20 8h17a3 3 0 0 1 3 3v29a3 3 0 0 1-3 3H12a3 3 0 0 1-3-3zM24 15h8M17 24l15 12M32 24 17 36M8 12l5-5"
  />
);
