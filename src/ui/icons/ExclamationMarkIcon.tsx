import { Path } from '@/platform/svg';
import { useTheme } from '@/theme/ThemeContext';
import type { IconProps } from './Icon';
import { box, circle } from './outlines';
import { SvgIcon } from './SvgIcon';

const DISC = circle(24, 24, 20);
const MARK = box(21, 11, 6, 17, 3) + circle(24, 35, 3.5);

/** The lower disc shows through the mark that is cut out of the upper one. */
export function ExclamationMarkIcon(props: IconProps) {
  const theme = useTheme();
  return (
    <SvgIcon {...props}>
      <Path d={DISC} fill={theme.exclamationMarkIconFill1} />
      <Path d={DISC + MARK} fillRule="evenodd" />
    </SvgIcon>
  );
}
