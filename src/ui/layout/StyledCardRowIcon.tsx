import { cloneElement, type ReactElement } from 'react';
import { useTheme } from '@/theme/ThemeContext';
import type { IconProps } from '@/ui/icons/Icon';

/** Applies the card row icon colour and size. */
export function StyledCardRowIcon({ icon }: { icon?: ReactElement<IconProps> }) {
  const { cardIconFillColor, cardIconHeight, cardIconWidth } = useTheme();
  return (
    icon &&
    cloneElement(icon, { fill: cardIconFillColor, height: cardIconHeight, width: cardIconWidth })
  );
}
