import { Icon, type IconProps } from './Icon';

export const PlusIcon = (props: IconProps) => <Icon {...props} line="M24 9v30M9 24h30" />;
