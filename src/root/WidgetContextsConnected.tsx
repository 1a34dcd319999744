import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { selectAppNetworkIsConnected } from '@/core/state/app';
import { navigationService } from '@/navigation/model/navigationService';
import { selectThemeObjectToUse } from '@/settings/state/theme';
import { ThemeContext } from '@/theme/ThemeContext';
import { BackContext } from '@/ui/layout/BackContext';
import { NetworkContext } from '@/ui/layout/OfflineNotice';

/** Provides the contexts through which `ui/` reaches the store and navigation. */
export const WidgetContextsConnected = ({ children }: { children: ReactNode }) => (
  <ThemeContext value={useSelector(selectThemeObjectToUse)}>
    <NetworkContext value={useSelector(selectAppNetworkIsConnected)}>
      <BackContext value={navigationService.back}>{children}</BackContext>
    </NetworkContext>
  </ThemeContext>
);
