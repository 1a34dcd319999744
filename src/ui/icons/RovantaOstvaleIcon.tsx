import { useTheme } from '@/theme/ThemeContext';
import { Emblem } from './Emblem';
import type { IconProps } from './Icon';
import { Lettering } from './Lettering';
import { SvgIcon } from './SvgIcon';

const ROVANTA =
  'M94.4 45.1V23H102.3A6.6 6.6 0 0 1 102.3 36.1H94.4M102.3 36.1L108.9 45.1M116.1 34A11.4 11 0 1 0 138.8 34A11.4 11 0 1 0 116.1 34ZM144.6 23L154.6 45.1L164.6 23M168.3 45.1L178.3 23L188.4 45.1M196.2 45.1V23L212.8 45.1V23M220.6 23H237.9M229.2 23V45.1M241.6 45.1L251.6 23L261.6 45.1';
const OSTVALE =
  'M93.2 68.4A7.6 7.4 0 1 0 108.4 68.4A7.6 7.4 0 1 0 93.2 68.4ZM134.1 62.8C132.7 61.5 131.4 61 129.5 61C126.8 61 125.1 62.4 125.1 64.7C125.1 69.7 134.1 67 134.1 71.8C134.1 74.3 132 75.7 129.3 75.7C127.2 75.7 125.6 75 124.5 73.7M149.3 61H160.8M155 61V75.7M175 61L181.7 75.7L188.3 61M201.2 75.7L207.9 61L214.5 75.7M229.7 61V75.7H238M262.8 61H254.1V75.7H262.8M254.1 68.4H261.6';

/** The product logo combined with the parent company's. */
export function RovantaOstvaleIcon(props: IconProps) {
  const theme = useTheme();
  return (
    <SvgIcon height="100%" viewBox="0 0 265 100" width="100%" {...props}>
      <Emblem color={theme.rovantaOstvaleIconFill2} transform="translate(-3 12) scale(0.66)" />
      <Lettering color={theme.rovantaOstvaleIconFill1} path={ROVANTA} width={4.8} />
      <Lettering color={theme.rovantaOstvaleIconFill1} path={OSTVALE} width={2.4} />
    </SvgIcon>
  );
}
