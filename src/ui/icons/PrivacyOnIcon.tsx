import { Icon, type IconProps } from './Icon';
import { EYE } from './outlines';

export const PrivacyOnIcon = (props: IconProps) => <Icon {...props} line={`${EYE}M8 40 40 8`} />;
