import { Icon, type IconProps } from './Icon';
import { ENVELOPE } from './outlines';

export const MessagesIcon = (props: IconProps) => <Icon {...props} line={ENVELOPE} />;
