import { Icon, type IconProps } from './Icon';
import { box } from './outlines';

export const AddressIcon = (props: IconProps) => (
  <Icon
    {...props}
    line="M6 41V20l12-9v9l12-9v9l12-9v30z"
    solid={box(11, 28, 5, 5) + box(18, 28, 5, 5) + box(25, 28, 5, 5) + box(32, 28, 5, 5)}
  />
);
