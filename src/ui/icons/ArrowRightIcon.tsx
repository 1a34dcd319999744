import { Icon, type IconProps } from './Icon';

export const ArrowRightIcon = (props: IconProps) => <Icon {...props} line="M18 10l14 14-14 14" />;
