import {
  findFocusedRoute,
  type LinkingOptions,
  type ParamListBase,
} from '@react-navigation/native';
import { logger } from '@/core/logger';
import { passEarlierEntries } from '@/platform/browserHistory';
import {
  getMainRouteName,
  getModuleNameFromRouteName,
  isValidModuleName,
  isValidRouteName,
  NAVIGATOR_MODULE_NAMES,
} from '../model/names';

export interface AppParams {
  /** The module that the address asks for. */
  readonly moduleName?: string;
}

interface Place {
  readonly name: string;
  readonly params?: AppParams & { readonly screen?: string; readonly params?: Place['params'] };
}

/** The screen on which the route will end: a navigator that is still loading has it in its parameters. */
function getRouteName({ name, params = {} }: Place): string {
  if (params.screen) return getRouteName({ name: params.screen, params: params.params });
  if (isValidRouteName(name)) return name;
  const moduleName = name === NAVIGATOR_MODULE_NAMES.APP_MODULE ? params.moduleName : name;
  return moduleName ? getMainRouteName(moduleName) : '';
}

const getModuleNameFromPath = (path: string): string => getModuleNameFromRouteName(path.slice(1));

passEarlierEntries((from, to) => from === `/${getMainRouteName(getModuleNameFromPath(to))}`);

/**
 * In the browser the address names the screen that is shown, and its buttons go back and forth. An
 * address from an earlier visit leads to the module only: what the screen was about is forgotten.
 */
export const linking: LinkingOptions<ParamListBase> = {
  prefixes: [],
  getPathFromState: (state) => {
    const route = findFocusedRoute(state);
    return `/${route ? getRouteName(route) : ''}`;
  },
  getStateFromPath: (path) => {
    const moduleName = getModuleNameFromPath(path);
    if (moduleName && !isValidModuleName(moduleName)) {
      logger.warn(`Navigation: Ignoring the unknown module ${moduleName}`);
    }
    const params: AppParams = { moduleName };
    return { routes: [{ name: NAVIGATOR_MODULE_NAMES.APP_MODULE, params }] };
  },
};
