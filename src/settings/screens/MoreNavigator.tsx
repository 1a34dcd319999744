import { NAVIGATOR_ROUTE_NAMES } from '@/navigation/model/names';
import { createModuleNavigator } from '@/navigation/screens/createModuleNavigator';
import { createScreen } from '@/navigation/screens/createScreen';
import { selectNavigationMoreMenuItems } from '@/navigation/state/tabs';

/** The last tab. Also hosts the modules that do not fit in the tab bar. */
const MoreNavigator = createModuleNavigator(
  {
    [NAVIGATOR_ROUTE_NAMES.MORE_SCREEN_MAIN]: createScreen(() => import('./MoreMain'), {
      testId: 'more-main-screen',
    }),
    [NAVIGATOR_ROUTE_NAMES.MORE_SCREEN_ABOUT]: createScreen(() => import('./MoreAbout')),
    [NAVIGATOR_ROUTE_NAMES.MORE_SCREEN_COPYRIGHT]: createScreen(() => import('./MoreCopyright')),
    [NAVIGATOR_ROUTE_NAMES.MORE_SCREEN_DEBUG]: createScreen(() => import('./MoreDebug')),
  },
  selectNavigationMoreMenuItems,
);
export default MoreNavigator;
