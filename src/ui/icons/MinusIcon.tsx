import { Icon, type IconProps } from './Icon';

export const MinusIcon = (props: IconProps) => <Icon {...props} line="M14.3 24h19.4" />;
