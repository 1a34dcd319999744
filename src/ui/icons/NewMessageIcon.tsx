import { Icon, type IconProps } from './Icon';
import { OPEN_ENVELOPE } from './outlines';

export const NewMessageIcon = (props: IconProps) => (
  <Icon {...props} line={`${OPEN_ENVELOPE}M36 28v14M29 35h14`} />
);
