import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { LoadingScreen } from '@/ui/base/LoadingScreen';
import { getModules, isRegisteredModule, type Load } from '../model/modules';
import { useLoaded } from '../widgets/useLoaded';

const { Screen } = createNativeStackNavigator();

function ModuleScreen({ load }: { load: Load }) {
  const Navigator = useLoaded(load);
  return Navigator ? <Navigator /> : <LoadingScreen />;
}

/** The module as a screen of the tab bar or of the "more" tab, wherever the user has put it. */
export function getNavigatorScreenByModuleName(moduleName: string) {
  const load = isRegisteredModule(moduleName) && getModules()[moduleName];
  if (!load) return undefined;
  return (
    <Screen key={moduleName} name={moduleName}>
      {() => <ModuleScreen load={load} />}
    </Screen>
  );
}
