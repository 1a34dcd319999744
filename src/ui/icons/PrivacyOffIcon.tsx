import { Icon, type IconProps } from './Icon';
import { EYE } from './outlines';

export const PrivacyOffIcon = (props: IconProps) => <Icon {...props} line={EYE} />;
