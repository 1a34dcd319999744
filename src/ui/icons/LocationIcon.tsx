import { Icon, type IconProps } from './Icon';
import { PENNANT } from './outlines';

export const LocationIcon = (props: IconProps) => <Icon {...props} line={PENNANT} />;
