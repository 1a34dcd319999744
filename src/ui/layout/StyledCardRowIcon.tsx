import { cloneElement, type ReactElement } from 'react';
import { useTheme } from '@/theme/ThemeContext';
import type { IconProps } from '@/ui/icons/Icon';

/** An icon in the colour and size of the icons of card rows. */
export function StyledCardRowIcon({ icon }: { icon?: ReactElement<IconProps> }) {
  const { cardIconFillColor, cardIconHeight, cardIconWidth } = useTheme();
  return (
    icon &&
    cloneElement(icon, { fill: cardIconFillColor, height: cardIconHeight, width: cardIconWidth })
  );
}
