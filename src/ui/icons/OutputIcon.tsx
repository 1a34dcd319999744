import { PortIcon, type PortIconProps } from './PortIcon';

export const OutputIcon = (props: PortIconProps) => (
  <PortIcon {...props} arrow="M20 24h24M36 16l8 8-8 8" ring="M33 10a17 17 0 1 0 0 28" />
);
