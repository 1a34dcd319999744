import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, useWindowDimensions } from 'react-native';
import { HTML_ENTITIES } from '@/intl/model/htmlEntities';
import type { Theme } from '@/theme/defaultTheme';
import { useTheme } from '@/theme/ThemeContext';
import { SelectableText } from '@/ui/base/SelectableText';

interface StyledCardRowTextProps {
  /** A string or an element. Falls back to a dash when empty. */
  children?: ReactNode;
  highlight?: boolean;
  /** Overrides the theme's highlight colour. */
  highlightColor?: string;
  /** `null` means unlimited. Large text gets more lines, so that no more of it is cut off. */
  numberOfLines?: number | null;
  style?: StyleProp<TextStyle>;
}

function getStyledCardRowTextColor(
  theme: Theme,
  highlight = false,
  highlightColor?: string,
): string {
  if (!highlight) return theme.cardTextColor;
  return highlightColor || theme.cardTextColorHighlight;
}

/** The value of a card row. */
export function StyledCardRowText({
  children,
  highlight,
  highlightColor,
  numberOfLines = 1,
  style,
}: StyledCardRowTextProps) {
  const color = getStyledCardRowTextColor(useTheme(), highlight, highlightColor);
  const { fontScale } = useWindowDimensions();
  const maxLines = numberOfLines ? Math.ceil(numberOfLines * fontScale) : undefined;
  return (
    <SelectableText numberOfLines={maxLines} style={[{ color }, style]}>
      {children || HTML_ENTITIES.MDASH}
    </SelectableText>
  );
}
