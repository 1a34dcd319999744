import { useTheme } from '@/theme/ThemeContext';
import { Icon } from './Icon';
import { circle } from './outlines';
import type { PortIconProps } from './PortIcon';

const SHAFT = `M6 43h36M10 43v-7M38 43v-7M24 43V18M10 9h28M15 4l-5 5 5 5M33 4l5 5-5 5M18 27h6${circle(13, 27, 5)}`;

/** A power take-off (PTO), shown as a rotating shaft. */
export function PtoIcon({ isActive = false, fill, ...props }: PortIconProps) {
  const theme = useTheme();
  return <Icon {...props} fill={isActive ? theme.ioIconFillColorActive : fill} line={SHAFT} />;
}
