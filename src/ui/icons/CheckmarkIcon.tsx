import { Icon, type IconProps } from './Icon';

export const CheckmarkIcon = (props: IconProps) => <Icon {...props} line="M9 25l10 10 20-21" />;
