import { Icon, type IconProps } from './Icon';
import { FACE } from './outlines';

export const FaceHappyIcon = (props: IconProps) => (
  <Icon {...props} line={`${FACE}M15.5 28c2 3.5 5 5 8.5 5s6.5-1.5 8.5-5`} />
);
