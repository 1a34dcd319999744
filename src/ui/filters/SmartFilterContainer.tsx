import type { ReactNode } from 'react';
import { useTheme } from '@/theme/ThemeContext';
import { StyledSafeAreaView } from '@/ui/base/StyledSafeAreaView';

/** The whole of a filter screen: header, body and the bar at the bottom. */
export function SmartFilterContainer({ children }: { children?: ReactNode }) {
  const { smartFilterBackgroundColor: backgroundColor } = useTheme();
  return <StyledSafeAreaView style={{ backgroundColor }}>{children}</StyledSafeAreaView>;
}
