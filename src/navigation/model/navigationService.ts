import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { logger } from '@/core/logger';
import { isValidString } from '@/core/strings';
import { isRegisteredModule } from './modules';
import {
  getMainRouteName,
  isValidModuleName,
  isValidRouteName,
  NAVIGATOR_MODULE_NAMES,
} from './names';

export type Params = Readonly<Record<string, unknown>>;

/** The app's one navigation container, from the moment the router has drawn it. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

const { APP_MODULE, MORE_MODULE } = NAVIGATOR_MODULE_NAMES;

/** The modules that have a tab of their own now; none outside the signed-in area. */
function getTabNames(): readonly string[] {
  const root = navigationRef.getRootState()?.routes[0];
  return (root?.name === APP_MODULE && root.state?.routeNames) || [];
}

/**
 * A screen inside a module lies on the module's main screen, so that "back" has somewhere to go. If
 * it is open already, it is returned to instead of being opened a second time.
 */
const openInside = (params: Params): Params =>
  'screen' in params ? { initial: false, pop: true, ...params } : params;

/** A module without a tab of its own is a screen of the tab "more". */
function locate(target: string, params: Params): { name: string; params: Params } {
  const tabNames = getTabNames();
  const isBelowMore =
    isRegisteredModule(target) && tabNames.includes(MORE_MODULE) && !tabNames.includes(target);
  return isBelowMore
    ? { name: MORE_MODULE, params: openInside({ params: openInside(params), screen: target }) }
    : { name: target, params: openInside(params) };
}

/** Most callers answer a press, which must end before the screen under the finger changes. */
function perform(step: () => NavigationAction | undefined, isDeferred: boolean): void {
  const run = () => {
    try {
      if (!navigationRef.isReady()) return;
      const action = step();
      if (action) navigationRef.dispatch(action);
    } catch (error) {
      logger.warn(error);
    }
  };
  if (isDeferred) requestAnimationFrame(run);
  else run();
}

/** Opens a screen of the module that is shown, or a module wherever the user has put it. */
function navigate(target: string, params: Params = {}, isDeferred = true): void {
  if (!isValidRouteName(target) && !isValidModuleName(target)) {
    logger.error(`Navigation: ${target} is not a valid navigation target`);
    return;
  }
  perform(() => {
    logger.log(`Navigation: Manually navigating to route ${target}`, params);
    const { name, params: place } = locate(target, params);
    return CommonActions.navigate(name, place, { pop: true });
  }, isDeferred);
}

/** Opens the main screen of a module, or the one that `params.screen` names. */
function navigateToMain(moduleName: string, params: Params = {}, isDeferred = true): void {
  navigate(moduleName, { screen: getMainRouteName(moduleName), ...params }, isDeferred);
}

/** Puts a screen in the place of the one that is shown. */
function replaceScreen(routeName: string, params?: Params): void {
  if (isValidString(routeName)) perform(() => StackActions.replace(routeName, params), false);
}

/** Goes back one screen. The first argument is ignored: it is the event of a press handler. */
function back(_event?: unknown, isDeferred = true): void {
  perform(() => {
    logger.log('Navigation: Manually go back');
    return navigationRef.canGoBack() ? CommonActions.goBack() : undefined;
  }, isDeferred);
}

/** The name of the innermost screen shown: a module's name until the module has opened a screen. */
const getCurrentRouteName = (): string | undefined =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;

/** Opens, replaces and leaves screens for code that is not itself a screen. Never fails. */
export const navigationService = {
  back,
  getCurrentRouteName,
  navigate,
  navigateToMain,
  replaceScreen,
};
