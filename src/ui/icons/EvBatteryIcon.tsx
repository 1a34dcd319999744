import { Icon, type IconProps } from './Icon';
import { BATTERY } from './outlines';

export const EvBatteryIcon = (props: IconProps) => <Icon {...props} line={BATTERY} />;
