import { Icon, type IconProps } from './Icon';

export const EvChargerIcon = (props: IconProps) => (
  <Icon
    {...props}
    line="M7 42V10a4 4 0 0 1 4-4h14a4 4 0 0 1 4 4v32M4 42h28M29 28h3a3 3 0 0 1 3 3v4a3.5 3.5 0 0 0 7 0V20"
    fine="M13 13h10M19 20l-4 7h6l-4 7M37 14h9v2a4.5 4.5 0 0 1-9 0zM39 9v5M44 9v5"
  />
);
