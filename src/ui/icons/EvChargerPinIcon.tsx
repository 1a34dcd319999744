import { Path } from '@/platform/svg';
import { useTheme } from '@/theme/ThemeContext';
import type { IconProps } from './Icon';
import { box } from './outlines';
import { SvgIcon } from './SvgIcon';

const PIN = 'M24 45C14 36 6 30 6 21a18 18 0 0 1 36 0c0 9-8 15-18 24z';
const BATTERY = `${box(16, 12, 16, 20, 3)}M21 9h6`;
const BOLT = 'M25 16l-4 6h6l-4 6';

/** Has its own colours and ignores `fill`. */
export function EvChargerPinIcon(props: IconProps) {
  const theme = useTheme();
  return (
    <SvgIcon {...props}>
      <Path
        d={PIN}
        fill={theme.evChargerPinIconFill2}
        stroke={theme.evChargerPinIconFill1}
        strokeWidth={3}
      />
      <Path
        d={BATTERY + BOLT}
        fill="none"
        stroke={theme.evChargerPinIconFill3}
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeWidth={2.5}
      />
    </SvgIcon>
  );
}
