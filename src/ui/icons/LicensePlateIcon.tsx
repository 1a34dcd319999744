import { Icon, type IconProps } from './Icon';
import { box } from './outlines';

export const LicensePlateIcon = (props: IconProps) => (
  <Icon
    {...props}
    line={box(4, 11, 40, 26, 4)}
    fine="M13 11.5h2M33 11.5h2M10 20l6 9M16 20l-6 9M20 20l3 4 3-4M23 24v5M31 21l2-1v9M37 20.5c3-1 4 2 2 4l-2.5 4.5H40"
    box={32}
  />
);
