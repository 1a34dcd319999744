/*
 * Builds a stack navigator component from a record of screens. The factory closes over its
 * arguments and returns a component that needs no props; on render, the given screens come first,
 * followed by those for the module names that the selector reads from the store.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { useSelector } from 'react-redux';
import type { State } from '@/core/types';
import type { RouteName } from '../model/names';
import { STACK_DEFAULT_PROPS } from '../model/navigatorDefaults';
import type { RenderScreen } from './createScreen';
import { getNavigatorScreenByModuleName } from './getNavigatorScreenByModuleName';

interface ModuleNavigatorProps {
  screens: Readonly<Partial<Record<RouteName, RenderScreen>>>;
  selectModules?: (state: State) => readonly string[];
}

const Stack = createNativeStackNavigator();

/**
 * One shared array, because useSelector compares results by reference: a new empty array per call
 * would rerender the navigator after each state change.
 */
const NO_MODULES: readonly string[] = [];
const selectNoModules = () => NO_MODULES;

function ModuleNavigator({ screens, selectModules = selectNoModules }: ModuleNavigatorProps) {
  const modules = useSelector(selectModules);
  return (
    <Stack.Navigator {...STACK_DEFAULT_PROPS}>
      {Object.entries(screens).map(([name, render]) => (
        <Stack.Screen key={name} name={name}>
          {render}
        </Stack.Screen>
      ))}
      {modules.map(getNavigatorScreenByModuleName)}
    </Stack.Navigator>
  );
}

/**
 * The navigator of a module: its screens by their routes, the main one first. With `selectModules`
 * other modules lie in it as well.
 */
export const createModuleNavigator =
  (
    screens: ModuleNavigatorProps['screens'],
    selectModules?: ModuleNavigatorProps['selectModules'],
  ): ComponentType =>
  () => <ModuleNavigator screens={screens} selectModules={selectModules} />;
