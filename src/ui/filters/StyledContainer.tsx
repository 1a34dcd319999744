import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';

/** The body of a screen on which single entries are picked for a filter. */
export function StyledContainer({ children }: { children?: ReactNode }) {
  const { styledFlatListBackgroundColor: backgroundColor } = useTheme();
  return <View style={{ backgroundColor, flex: 1 }}>{children}</View>;
}
