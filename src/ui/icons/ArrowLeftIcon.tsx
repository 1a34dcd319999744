import { Icon, type IconProps } from './Icon';

export const ArrowLeftIcon = (props: IconProps) => <Icon {...props} line="M30 10 16 24l14 14" />;
