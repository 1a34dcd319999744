import { useTheme } from '@/theme/ThemeContext';
import { Emblem } from './Emblem';
import type { IconProps } from './Icon';
import { Lettering } from './Lettering';
import { SvgIcon } from './SvgIcon';

const ROVANTA =
  'M160 92.3V20H186A21.5 21.5 0 0 1 186 62.9H160M186 62.9L207.5 92.3M233.4 56.2A37.3 36.2 0 1 0 308 56.2A37.3 36.2 0 1 0 233.4 56.2ZM329.5 20L362.3 92.3L395 20M409.7 92.3L442.5 20L475.3 92.3M503.5 92.3V20L557.8 92.3V20M586 20H642.5M614.3 20V92.3M657.2 92.3L690 20L722.7 92.3';
const MOBILE =
  'M778.7 92.3V42.6M778.7 62.9C778.7 50.5 785.5 42.6 796.8 42.6C808.1 42.6 813.8 50.5 813.8 60.7V92.3M813.8 62.9C813.8 50.5 820.5 42.6 831.9 42.6C843.1 42.6 848.8 50.5 848.8 60.7V92.3M877 67.5A24.9 24.9 0 1 0 926.8 67.5A24.9 24.9 0 1 0 877 67.5ZM955 20V92.3M955 67.5A24.9 24.9 0 1 0 1004.7 67.5A24.9 24.9 0 1 0 955 67.5ZM1033 42.6V92.3M1033 22.3V22.8M1061.2 20V92.3M1090.6 67.5H1137C1137 52.8 1126.8 42.6 1113.2 42.6A23.7 24.9 0 0 0 1113.2 92.3C1122.3 92.3 1129 88.9 1133.6 83.3';

/** The product logo, scaled to fill its container. */
export function RovantaMobileIcon(props: IconProps) {
  const theme = useTheme();
  return (
    <SvgIcon height="100%" viewBox="0 0 1160 114" width="100%" {...props}>
      <Emblem color={theme.rovantaMobileIconFill2} />
      <Lettering color={theme.rovantaMobileIconFill1} path={ROVANTA} width={16} />
      <Lettering color={theme.rovantaMobileIconFill3} path={MOBILE} width={10} />
    </SvgIcon>
  );
}
