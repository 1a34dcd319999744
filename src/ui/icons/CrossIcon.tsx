import { Icon, type IconProps } from './Icon';

export const CrossIcon = (props: IconProps) => <Icon {...props} fine="M14 14l20 20M34 14 14 34" />;
