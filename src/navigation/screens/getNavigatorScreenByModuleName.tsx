import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { getModule } from '../model/modules';
import { StyledSuspense } from '../widgets/StyledSuspense';

const { Screen } = createNativeStackNavigator();

/** The module as a screen of the tab bar or of the "more" tab, wherever the user has put it. */
export function getNavigatorScreenByModuleName(moduleName: string) {
  const module = getModule(moduleName);
  return (
    module && (
      <Screen
        component={module.Navigator}
        key={moduleName}
        layout={({ children }) => <StyledSuspense>{children}</StyledSuspense>}
        name={moduleName}
      />
    )
  );
}
