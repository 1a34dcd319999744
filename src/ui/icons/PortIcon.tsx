import { Path } from '@/platform/svg';
import { useTheme } from '@/theme/ThemeContext';
import type { IconProps } from './Icon';
import { SvgIcon } from './SvgIcon';

export interface PortIconProps extends IconProps {
  isActive?: boolean;
}

interface DrawnPortIconProps extends PortIconProps {
  ring: string;
  arrow: string;
}

/** An input or output port of a vehicle's device. The arrow is highlighted while it is active. */
export function PortIcon({ arrow, fill = 'black', isActive, ring, ...props }: DrawnPortIconProps) {
  const theme = useTheme();
  const pen = {
    fill: 'none',
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
    strokeWidth: 4,
  } as const;
  return (
    <SvgIcon {...props}>
      <Path d={ring} stroke={fill} {...pen} />
      <Path d={arrow} stroke={isActive ? theme.ioIconFillColorActive : fill} {...pen} />
    </SvgIcon>
  );
}
