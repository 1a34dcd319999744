import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';

/** The body of a filter's pick list screen. */
export function StyledContainer({ children }: { children?: ReactNode }) {
  const { styledFlatListBackgroundColor: backgroundColor } = useTheme();
  return <View style={{ backgroundColor, flex: 1 }}>{children}</View>;
}
