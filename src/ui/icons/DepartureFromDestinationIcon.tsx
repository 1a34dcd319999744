import { Icon, type IconProps } from './Icon';
import { circle } from './outlines';

export const DepartureFromDestinationIcon = (props: IconProps) => (
  <Icon
    {...props}
    line={`M14 34h-1V13h18v21H22M31 20h6l7 8v6h-2M31 34h3${circle(18, 36, 4)}${circle(38, 36, 4)}M4 16h4M2 23h6M4 30h4`}
  />
);
