import {
  findFocusedRoute,
  type LinkingOptions,
  type ParamListBase,
} from '@react-navigation/native';
import { logger } from '@/core/logger';
import { skipStaleEntries } from '@/platform/browserHistory';
import {
  getMainRouteName,
  isValidModuleName,
  isValidRouteName,
  type ModuleName,
  NAVIGATOR_MODULE_NAMES,
} from '../model/names';

export interface AppParams {
  /** The module that the URL names. */
  readonly moduleName?: ModuleName;
}

interface NestedRoute {
  readonly name: string;
  readonly params?: AppParams & {
    readonly screen?: string;
    readonly params?: NestedRoute['params'];
  };
}

/** The screen a route leads to. Until a navigator has mounted, that is only in its params. */
function getRouteName({ name, params = {} }: NestedRoute): string {
  if (params.screen) return getRouteName({ name: params.screen, params: params.params });
  if (isValidRouteName(name)) return name;
  const moduleName = name === NAVIGATOR_MODULE_NAMES.APP_MODULE ? params.moduleName : name;
  return moduleName ? getMainRouteName(moduleName) : '';
}

/** The first segment that is not empty. */
const getModuleNameFromPath = (path: string): string => /^\/*([^/?#]*)/.exec(path)?.[1] ?? '';

skipStaleEntries((from, to) => from === `/${getMainRouteName(getModuleNameFromPath(to))}`);

/**
 * Keeps the browser's URL and history in step with the screen. Params are not in the URL, so loading
 * one opens only the main screen of its module.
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
    const params: AppParams = isValidModuleName(moduleName) ? { moduleName } : {};
    return { routes: [{ name: NAVIGATOR_MODULE_NAMES.APP_MODULE, params }] };
  },
};
