import { Icon, type IconProps } from './Icon';
import { box } from './outlines';

export const AddressGroupsIcon = (props: IconProps) => (
  <Icon
    {...props}
    line="M22 42V9a3 3 0 0 1 3-3h14a3 3 0 0 1 3 3v33zM22 18H9a3 3 0 0 0-3 3v21h16"
    solid={
      box(27, 13, 4, 4) +
      box(33.5, 13, 4, 4) +
      box(27, 22, 4, 4) +
      box(33.5, 22, 4, 4) +
      box(27, 31, 4, 4) +
      box(33.5, 31, 4, 4) +
      box(12, 25, 4, 4) +
      box(12, 33, 4, 4)
    }
  />
);
