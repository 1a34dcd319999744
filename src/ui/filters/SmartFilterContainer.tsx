import type { ReactNode } from 'react';
import { useTheme } from '@/theme/ThemeContext';
import { StyledSafeAreaView } from '@/ui/base/StyledSafeAreaView';

/** The root of a filter screen, wrapping its header, body and button bar. */
export function SmartFilterContainer({ children }: { children?: ReactNode }) {
  const { smartFilterBackgroundColor: backgroundColor } = useTheme();
  return <StyledSafeAreaView style={{ backgroundColor }}>{children}</StyledSafeAreaView>;
}
