import { NAVIGATOR_ROUTE_NAMES } from '@/navigation/model/names';
import { createModuleNavigator } from '@/navigation/screens/createModuleNavigator';
import { createScreen } from '@/navigation/screens/createScreen';

const ObjectsNavigator = createModuleNavigator({
  [NAVIGATOR_ROUTE_NAMES.OBJECTS_SCREEN_MAIN]: createScreen(() => import('./ObjectsMain'), {
    testId: 'vehicles-main-screen',
  }),
  [NAVIGATOR_ROUTE_NAMES.OBJECTS_SCREEN_DETAILS]: createScreen(() => import('./ObjectsDetails')),
  [NAVIGATOR_ROUTE_NAMES.OBJECTS_SCREEN_FILTER]: createScreen(() => import('./ObjectsFilter')),
  [NAVIGATOR_ROUTE_NAMES.OBJECTS_SCREEN_FILTER_GROUPS]: createScreen(
    () => import('./ObjectsFilterGroups'),
  ),
});
export default ObjectsNavigator;
