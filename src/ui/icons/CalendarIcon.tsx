import { Icon, type IconProps } from './Icon';
import { box } from './outlines';

export const CalendarIcon = (props: IconProps) => (
  <Icon
    {...props}
    line={`${box(6, 10, 36, 33, 4)}M15 5v9M33 5v9M6 20h36`}
    solid={box(14, 27, 7, 7, 1) + box(27, 27, 7, 7, 1)}
  />
);
