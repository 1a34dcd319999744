import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useSelector } from 'react-redux';
import type { State } from '@/core/types';
import { getMainRouteName, NAVIGATOR_MODULE_NAMES } from '../model/names';
import { STACK_DEFAULT_PROPS } from '../model/navigatorDefaults';
import { getModuleScreens } from '../model/screens';
import { selectNavigationMoreMenuItems } from '../state/tabs';
import { NavigatorScreenConnected } from '../widgets/NavigatorScreenConnected';

const Stack = createNativeStackNavigator();

/**
 * The stack of the module that the route names: every registered screen with that prefix. The stack
 * of "more" also holds the modules that have no tab.
 */
export function ModuleNavigator({ route: { name } }: { route: { readonly name: string } }) {
  const nestedModules = useSelector((state: State) =>
    name === NAVIGATOR_MODULE_NAMES.MORE_MODULE ? selectNavigationMoreMenuItems(state) : undefined,
  );
  return (
    <Stack.Navigator {...STACK_DEFAULT_PROPS} initialRouteName={getMainRouteName(name)}>
      {getModuleScreens(name).map((screen) => (
        <Stack.Screen key={screen.routeName} name={screen.routeName}>
          {({ route }) => <NavigatorScreenConnected params={route.params} screen={screen} />}
        </Stack.Screen>
      ))}
      {nestedModules?.map((moduleName) => (
        <Stack.Screen component={ModuleNavigator} key={moduleName} name={moduleName} />
      ))}
    </Stack.Navigator>
  );
}
