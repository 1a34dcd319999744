import { Path } from '@/platform/svg';
import { useTheme } from '@/theme/ThemeContext';
import type { IconProps } from './Icon';
import { box } from './outlines';
import { SvgIcon } from './SvgIcon';

export function ParkingIcon(props: IconProps) {
  const theme = useTheme();
  return (
    <SvgIcon {...props}>
      <Path d={box(4, 4, 40, 40, 8)} />
      <Path
        d="M18.5 36V13h7.5a7 7 0 0 1 0 14h-7.5"
        fill="none"
        stroke={theme.parkingIconLetterFill}
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeWidth={5}
      />
    </SvgIcon>
  );
}
