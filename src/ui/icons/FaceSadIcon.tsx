import { Icon, type IconProps } from './Icon';
import { FACE } from './outlines';

export const FaceSadIcon = (props: IconProps) => <Icon {...props} line={`${FACE}M16 33l16-5`} />;
