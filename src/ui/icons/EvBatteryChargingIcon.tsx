import { Icon, type IconProps } from './Icon';
import { BATTERY } from './outlines';

export const EvBatteryChargingIcon = (props: IconProps) => (
  <Icon {...props} line={BATTERY} fine="M26 17l-6 10h8l-6 10" />
);
