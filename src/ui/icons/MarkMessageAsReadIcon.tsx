import { Icon, type IconProps } from './Icon';
import { OPEN_ENVELOPE } from './outlines';

export const MarkMessageAsReadIcon = (props: IconProps) => (
  <Icon {...props} line={`${OPEN_ENVELOPE}M28 36l5.5 5.5L44 30`} />
);
