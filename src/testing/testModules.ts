import { getMainRouteName } from '@/navigation/model/names';
import { registerScreens, type Screens } from '@/navigation/model/screens';
import { registerTabs } from '@/navigation/model/tabs';
import { TABS } from '@/root/tabs';

const loadEmptyScreen = async () => ({ default: () => null });

/** Offers these modules with their real tab descriptors. Main screens are empty unless given. */
export function registerTestModules(moduleNames: readonly string[], screens: Screens = {}): void {
  const mainScreens = moduleNames.map((name) => [getMainRouteName(name), loadEmptyScreen]);
  registerScreens({ ...Object.fromEntries(mainScreens), ...screens });
  registerTabs(TABS);
}
