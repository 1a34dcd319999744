import { PortIcon, type PortIconProps } from './PortIcon';

export const InputIcon = (props: PortIconProps) => (
  <PortIcon {...props} arrow="M4 24h24M20 16l8 8-8 8" ring="M15 10a17 17 0 1 1 0 28" />
);
