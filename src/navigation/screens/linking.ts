import {
  findFocusedRoute,
  type LinkingOptions,
  type ParamListBase,
} from '@react-navigation/native';
import {
  getMainRouteName,
  getModuleNameFromRouteName,
  isValidRouteName,
  NAVIGATOR_MODULE_NAMES,
} from '../model/names';

export interface AppParams {
  /** The module that the address asks for. */
  readonly moduleName?: string;
}

/**
 * In the browser the address names the screen that is shown, and its buttons go back and forth. An
 * address from an earlier visit leads to the module only: what the screen was about is forgotten.
 */
export const linking: LinkingOptions<ParamListBase> = {
  prefixes: [],
  getPathFromState: (state) => {
    const route = findFocusedRoute(state);
    if (isValidRouteName(route?.name)) return `/${route.name}`;
    const { moduleName }: AppParams = route?.params ?? {};
    return moduleName ? `/${getMainRouteName(moduleName)}` : '/';
  },
  getStateFromPath: (path) => {
    const params: AppParams = { moduleName: getModuleNameFromRouteName(path.slice(1)) };
    return { routes: [{ name: NAVIGATOR_MODULE_NAMES.APP_MODULE, params }] };
  },
};
