import { Icon, type IconProps } from './Icon';
import { ENVELOPE } from './outlines';

export const MailIcon = (props: IconProps) => <Icon {...props} line={ENVELOPE} />;
