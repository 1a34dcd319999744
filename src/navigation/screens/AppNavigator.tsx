import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { BootstrapScreen } from '@/sync/screens/BootstrapScreen';
import { getModule } from '../model/modules';
import { NAVIGATOR_MODULE_NAMES } from '../model/names';
import { navigationService } from '../model/navigationService';
import { NAVIGATOR_DEFAULT_PROPS } from '../model/navigatorDefaults';
import { selectNavigationMoreMenuItems, selectNavigationTabBarItems } from '../state/tabs';
import { TabBar } from '../widgets/TabBar';
import { getNavigatorScreenByModuleName } from './getNavigatorScreenByModuleName';
import type { AppParams } from './linking';
import { useStayInModule } from './useStayInModule';

const Tab = createBottomTabNavigator();

function Tabs({ wish }: { wish: AppParams | undefined }) {
  const tabItems = useSelector(selectNavigationTabBarItems);
  const moreItems = useSelector(selectNavigationMoreMenuItems);
  useStayInModule(tabItems, moreItems);

  useEffect(() => {
    const { moduleName = '' } = wish ?? {};
    if (getModule(moduleName)) navigationService.navigateToMain(moduleName, {}, false);
  }, [wish]);

  return (
    <Tab.Navigator
      {...NAVIGATOR_DEFAULT_PROPS}
      backBehavior="history"
      tabBar={({ state }) => <TabBar state={state} />}
    >
      {[...tabItems, NAVIGATOR_MODULE_NAMES.MORE_MODULE].map(getNavigatorScreenByModuleName)}
    </Tab.Navigator>
  );
}

/** The signed-in area: the user's modules, once his data are there. */
export const AppNavigator = ({ route }: { route: { params?: AppParams } }) => (
  <BootstrapScreen>
    <Tabs wish={route.params} />
  </BootstrapScreen>
);
