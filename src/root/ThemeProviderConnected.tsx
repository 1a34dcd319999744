import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { selectThemeObjectToUse } from '@/settings/state/theme';
import { ThemeContext } from '@/theme/ThemeContext';

export const ThemeProviderConnected = ({ children }: { children: ReactNode }) => (
  <ThemeContext value={useSelector(selectThemeObjectToUse)}>{children}</ThemeContext>
);
