import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { NAVIGATOR_MODULE_NAMES } from '@/navigation/model/names';
import { navigationService } from '@/navigation/model/navigationService';
import { NAVIGATOR_DEFAULT_PROPS } from '@/navigation/model/navigatorDefaults';
import { isRegisteredModule } from '@/navigation/model/tabs';
import type { AppParams } from '@/navigation/screens/linking';
import { ModuleNavigator } from '@/navigation/screens/ModuleNavigator';
import { useStayInModule } from '@/navigation/screens/useStayInModule';
import {
  selectNavigationMoreMenuItems,
  selectNavigationTabBarItems,
} from '@/navigation/state/tabs';
import { TabBar } from '@/navigation/widgets/TabBar';
import { selectPushNotificationWizardIsVisible } from '@/push/state/pushNotificationWizard';
import { selectRateUsFeedbackVisible } from '@/rateUs/state/rateUs';
import { BootstrapScreen } from '@/sync/screens/BootstrapScreen';

const { MORE_MODULE } = NAVIGATOR_MODULE_NAMES;

const Tab = createBottomTabNavigator();

function TabBarConnected({ state }: Pick<BottomTabBarProps, 'state'>) {
  const isWizardVisible = useSelector(selectPushNotificationWizardIsVisible);
  const isFeedbackVisible = useSelector(selectRateUsFeedbackVisible);
  return <TabBar isCovered={isWizardVisible || isFeedbackVisible} state={state} />;
}

const renderTabBar = ({ state }: BottomTabBarProps) => <TabBarConnected state={state} />;

function Tabs({ moduleName }: AppParams) {
  const tabItems = useSelector(selectNavigationTabBarItems);
  const moreItems = useSelector(selectNavigationMoreMenuItems);
  const tabNames = [...tabItems, MORE_MODULE].filter(isRegisteredModule);
  const [startsInMore] = useState(() => moreItems.some((name) => name === moduleName));
  useStayInModule(tabItems, moreItems);

  useEffect(() => {
    if (startsInMore) navigationService.navigateToMain(moduleName, false);
  }, [moduleName, startsInMore]);

  if (tabNames.length === 0) return null;
  const firstTab = startsInMore ? MORE_MODULE : tabNames.find((name) => name === moduleName);
  return (
    <Tab.Navigator
      {...NAVIGATOR_DEFAULT_PROPS}
      backBehavior="history"
      initialRouteName={firstTab ?? tabNames[0]}
      tabBar={renderTabBar}
    >
      {tabNames.map((name) => (
        <Tab.Screen component={ModuleNavigator} key={name} name={name} />
      ))}
    </Tab.Navigator>
  );
}

/** The signed-in area: the user's tabs, once the initial data has loaded. */
export const AppNavigator = ({ route }: { route: { params?: AppParams } }) => (
  <BootstrapScreen>
    <Tabs {...route.params} />
  </BootstrapScreen>
);
