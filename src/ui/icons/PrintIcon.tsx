import { Icon, type IconProps } from './Icon';
import { box } from './outlines';

export const PrintIcon = (props: IconProps) => (
  <Icon
    {...props}
    line={`M14 16V6h20v10M14 34h-4a4 4 0 0 1-4-4V20a4 4 0 0 1 4-4h28a4 4 0 0 1 4 4v10a4 4 0 0 1-4 4h-4${box(14, 27, 20, 15)}`}
  />
);
