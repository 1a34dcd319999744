import { Icon, type IconProps } from './Icon';
import { FACE } from './outlines';

export const FaceNeutralIcon = (props: IconProps) => <Icon {...props} line={`${FACE}M16 30h16`} />;
