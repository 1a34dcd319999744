import { lazy } from 'react';
import { registerModules } from '@/navigation/model/modules';

/**
 * The modules of the app. Each is loaded when it is first opened; one that is not in this table is
 * offered nowhere.
 */
registerModules({
  more: { Navigator: lazy(() => import('@/settings/screens/MoreNavigator')) },
  settings: { Navigator: lazy(() => import('@/settings/screens/SettingsNavigator')) },
});
