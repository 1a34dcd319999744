import { Icon, type IconProps } from './Icon';

export const PlayIcon = (props: IconProps) => <Icon {...props} solid="M10 6v36l28-18z" />;
