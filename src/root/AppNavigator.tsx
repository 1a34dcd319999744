import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { isRegisteredModule } from '@/navigation/model/modules';
import { NAVIGATOR_MODULE_NAMES } from '@/navigation/model/names';
import { navigationService } from '@/navigation/model/navigationService';
import { NAVIGATOR_DEFAULT_PROPS } from '@/navigation/model/navigatorDefaults';
import { getNavigatorScreenByModuleName } from '@/navigation/screens/getNavigatorScreenByModuleName';
import type { AppParams } from '@/navigation/screens/linking';
import { useStayInModule } from '@/navigation/screens/useStayInModule';
import {
  selectNavigationMoreMenuItems,
  selectNavigationTabBarItems,
} from '@/navigation/state/tabs';
import { TabBar } from '@/navigation/widgets/TabBar';
import { BootstrapScreen } from '@/sync/screens/BootstrapScreen';

const { MORE_MODULE } = NAVIGATOR_MODULE_NAMES;

const Tab = createBottomTabNavigator();

const renderTabBar = ({ state }: BottomTabBarProps) => <TabBar state={state} />;

function Tabs({ moduleName = '' }: AppParams) {
  const tabItems = useSelector(selectNavigationTabBarItems);
  const moreItems = useSelector(selectNavigationMoreMenuItems);
  const tabNames = [...tabItems, MORE_MODULE].filter(isRegisteredModule);
  const [startsBelowMore] = useState(() => moreItems.includes(moduleName));
  useStayInModule(tabItems, moreItems);

  useEffect(() => {
    if (startsBelowMore) navigationService.navigateToMain(moduleName, {}, false);
  }, [moduleName, startsBelowMore]);

  if (tabNames.length === 0) return null;
  const firstTab = startsBelowMore ? MORE_MODULE : tabNames.find((name) => name === moduleName);
  return (
    <Tab.Navigator
      {...NAVIGATOR_DEFAULT_PROPS}
      backBehavior="history"
      initialRouteName={firstTab ?? tabNames[0]}
      tabBar={renderTabBar}
    >
      {tabNames.map(getNavigatorScreenByModuleName)}
    </Tab.Navigator>
  );
}

/** The signed-in area: the user's modules, once his data are there. */
export const AppNavigator = ({ route }: { route: { params?: AppParams } }) => (
  <BootstrapScreen>
    <Tabs {...route.params} />
  </BootstrapScreen>
);
