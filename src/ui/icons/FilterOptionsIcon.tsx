import { Icon, type IconProps } from './Icon';
import { circle } from './outlines';

export const FilterOptionsIcon = (props: IconProps) => (
  <Icon
    {...props}
    line={`M6 11h18M34 11h8M6 24h6M22 24h20M6 37h18M34 37h8${circle(29, 11, 4.5)}${circle(17, 24, 4.5)}${circle(29, 37, 4.5)}`}
  />
);
