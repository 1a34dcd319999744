import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { selectAppNetworkIsConnected } from '@/core/state/app';
import { selectSettingsModuleSelectableTextEnabled } from '@/core/state/settingsModule';
import { selectThemeObjectToUse } from '@/settings/state/theme';
import { ThemeContext } from '@/theme/ThemeContext';
import { TextSelectionContext } from '@/ui/base/SelectableText';
import { NetworkContext } from '@/ui/layout/OfflineNotice';

/** What the widgets that know nothing of the store have to know of the user and his device. */
export const WidgetContextsConnected = ({ children }: { children: ReactNode }) => (
  <ThemeContext value={useSelector(selectThemeObjectToUse)}>
    <NetworkContext value={useSelector(selectAppNetworkIsConnected)}>
      <TextSelectionContext value={useSelector(selectSettingsModuleSelectableTextEnabled)}>
        {children}
      </TextSelectionContext>
    </NetworkContext>
  </ThemeContext>
);
