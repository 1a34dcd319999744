import { registerModules } from '@/navigation/model/modules';

/**
 * The modules of the app. Each is loaded when it is first opened; one that is not in this table is
 * offered nowhere.
 */
registerModules({
  more: () => import('@/settings/screens/MoreNavigator'),
  objects: () => import('@/objects/screens/ObjectsNavigator'),
  settings: () => import('@/settings/screens/SettingsNavigator'),
});
