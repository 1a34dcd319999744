import { Icon, type IconProps } from './Icon';
import { circle } from './outlines';

export const BreakTachoIcon = (props: IconProps) => (
  <Icon {...props} line={`M5 9v31M5 33h38v7M43 33v-7a4 4 0 0 0-4-4H19v11${circle(12, 25, 3)}`} />
);
