import { Icon, type IconProps } from './Icon';

export const StopIcon = (props: IconProps) => <Icon {...props} solid="M8 8h32v32H8z" />;
