import { Icon, type IconProps } from './Icon';
import { SMALL_CAR } from './outlines';

export const BusinessTripIcon = (props: IconProps) => (
  <Icon
    {...props}
    fine={`M17 43H4V20h10V11h12V4h15v17M9 27v1M9 34v1M20 18v1M20 25v1M32 11v1M32 18v1${SMALL_CAR}`}
    box={32}
  />
);
