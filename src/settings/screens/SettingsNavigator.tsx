import { NAVIGATOR_ROUTE_NAMES } from '@/navigation/model/names';
import { createModuleNavigator } from '@/navigation/screens/createModuleNavigator';
import { createScreen } from '@/navigation/screens/createScreen';

const SettingsNavigator = createModuleNavigator({
  [NAVIGATOR_ROUTE_NAMES.SETTINGS_SCREEN_MAIN]: createScreen(() => import('./SettingsMain')),
  [NAVIGATOR_ROUTE_NAMES.SETTINGS_SCREEN_GENERAL]: createScreen(() => import('./SettingsGeneral')),
  [NAVIGATOR_ROUTE_NAMES.SETTINGS_SCREEN_MESSAGES]: createScreen(
    () => import('./SettingsMessages'),
  ),
  [NAVIGATOR_ROUTE_NAMES.SETTINGS_SCREEN_APPEARANCE]: createScreen(
    () => import('./SettingsAppearance'),
  ),
});
export default SettingsNavigator;
