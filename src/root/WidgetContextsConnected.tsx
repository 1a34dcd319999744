import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { selectAppNetworkIsConnected } from '@/core/state/app';
import { selectThemeObjectToUse } from '@/settings/state/theme';
import { ThemeContext } from '@/theme/ThemeContext';
import { NetworkContext } from '@/ui/layout/OfflineNotice';

/** Provides the contexts through which `ui/` reaches the store. */
export const WidgetContextsConnected = ({ children }: { children: ReactNode }) => (
  <ThemeContext value={useSelector(selectThemeObjectToUse)}>
    <NetworkContext value={useSelector(selectAppNetworkIsConnected)}>{children}</NetworkContext>
  </ThemeContext>
);
