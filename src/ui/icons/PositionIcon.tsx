import { Circle, Path } from '@/platform/svg';
import { useTheme } from '@/theme/ThemeContext';
import type { IconProps } from './Icon';
import { SvgIcon } from './SvgIcon';

interface PositionIconProps extends IconProps {
  showHole?: boolean;
}

/** Not always white, because the dark theme's pins are. */
function Hole() {
  return <Circle cx={24} cy={21.5} fill={useTheme().cardBackgroundColor} r={8} />;
}

/** The pin used by all markers. Markers overlay their own icon on the variant without a hole. */
export const PositionIcon = ({ showHole = true, ...props }: PositionIconProps) => (
  <SvgIcon {...props}>
    <Path d="M24 44.3C15 36 6.5 30.5 6.5 21.8a17.5 17.5 0 0 1 35 0C41.5 30.5 33 36 24 44.3z" />
    {showHole && <Hole />}
  </SvgIcon>
);
