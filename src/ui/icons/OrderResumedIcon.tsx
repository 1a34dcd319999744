import { Icon, type IconProps } from './Icon';
import { CLIPBOARD } from './outlines';

export const OrderResumedIcon = (props: IconProps) => (
  <Icon {...props} line={`${CLIPBOARD}M16 21v14M23 21l10 7-10 7z`} />
);
