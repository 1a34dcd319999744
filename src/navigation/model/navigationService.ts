import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { logger } from '@/core/logger';
import { getFamilyRoute, isFamily } from './families';
import {
  getMainRouteName,
  getModuleNameFromRouteName,
  isValidRouteName,
  type ModuleName,
  NAVIGATOR_MODULE_NAMES,
  type RouteName,
} from './names';
import type { Params, PlainTarget, Target } from './params';
import { isRegisteredModule } from './tabs';

type Args<Name extends Target> = [Name] extends [PlainTarget]
  ? [params?: Params<Name>]
  : [params: Params<Name>];

export type StackRoutes = readonly { readonly name: string; readonly params?: object }[];

export const navigationRef = createNavigationContainerRef<ParamListBase>();

const { APP_MODULE, MORE_MODULE } = NAVIGATOR_MODULE_NAMES;

/** The name of the focused screen, or of its navigator until that has rendered one. */
const getCurrentRouteName = (): string | undefined =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;

const getCurrentModuleName = (): string => getModuleNameFromRouteName(getCurrentRouteName() ?? '');

/** The modules that have their own tab right now; none outside the signed-in area. */
function getTabNames(): readonly string[] {
  const root = navigationRef.getRootState()?.routes[0];
  return (root?.name === APP_MODULE && root.state?.routeNames) || [];
}

/**
 * Params that open a screen of a nested stack. `initial: false` keeps the main screen underneath, so
 * that "back" has somewhere to go; `pop` returns to the screen if it is already open.
 */
const nest = (screen: string, params?: object) => ({ initial: false, params, pop: true, screen });

type Stack = NavigationState | PartialState<NavigationState>;

function findStack(moduleName: string, state: Stack | undefined): Stack | undefined {
  for (const route of state?.routes ?? []) {
    const stack = route.name === moduleName ? route.state : findStack(moduleName, route.state);
    if (stack?.key) return stack;
  }
  return undefined;
}

/** A module's stack, once the module has been opened. */
const getStack = (moduleName: string) => findStack(moduleName, navigationRef.getRootState());

/** Whether other modules lie above this one in "more". */
function isCovered(moduleName: string): boolean {
  const modules = getStack(MORE_MODULE)?.routes ?? [];
  return modules.slice(0, -1).some(({ name }) => name === moduleName);
}

/** Only for an open module. A form in its stack can prevent this, but not what `openModule` does. */
function navigateInStack(moduleName: string, screen: string, params?: object): void {
  const target = getStack(moduleName)?.key;
  navigationRef.dispatch({ ...CommonActions.navigate(screen, params, { pop: true }), target });
}

/** A module without its own tab is a screen of the "more" stack. */
function openModule(moduleName: string, params: object): void {
  const tabNames = getTabNames();
  const isInMore =
    isRegisteredModule(moduleName) &&
    tabNames.includes(MORE_MODULE) &&
    !tabNames.includes(moduleName);
  navigationRef.dispatch(
    isInMore
      ? CommonActions.navigate(MORE_MODULE, nest(moduleName, params), { pop: true })
      : CommonActions.navigate(moduleName, params, { pop: true }),
  );
}

/** Deferring lets a press finish before the screen under the finger changes. */
function perform(navigate: () => void, isDeferred: boolean): void {
  const run = () => {
    try {
      if (navigationRef.isReady()) navigate();
    } catch (error) {
      logger.warn(error);
    }
  };
  if (isDeferred) requestAnimationFrame(run);
  else run();
}

function resolve(target: string): RouteName | undefined {
  const routeName = isFamily(target) ? getFamilyRoute(target, getCurrentModuleName()) : target;
  if (isValidRouteName(routeName)) return routeName;
  logger.error(`Navigation: ${target} is not a valid navigation target`);
  return undefined;
}

function open(target: string, params: object = {}, isDeferred = true): void {
  const routeName = resolve(target);
  if (!routeName) return;
  const moduleName = getModuleNameFromRouteName(routeName);
  perform(() => {
    logger.log(`Navigation: Manually navigating to route ${routeName}`, params);
    // Opening a screen inside the module would close what covers it, too, but without asking its forms.
    if (isCovered(moduleName)) navigateInStack(MORE_MODULE, moduleName);
    if (isCovered(moduleName)) {
      // A form has prevented that, and resumes the last action that it prevents.
      navigateInStack(MORE_MODULE, moduleName, nest(routeName, params));
    } else if (getStack(moduleName)) {
      navigateInStack(moduleName, routeName, params);
    } else {
      openModule(moduleName, nest(routeName, params));
    }
  }, isDeferred);
}

/**
 * Opens a route of any module, whether that is a tab or in "more", or a family's route in the
 * current module. Returns to the screen if it is already in the stack.
 */
function navigate<Name extends Target>(target: Name, ...[params]: Args<Name>): void {
  open(target, params);
}

/** Opens the main screen of a module, by default of the current one. */
function navigateToMain(moduleName?: ModuleName, isDeferred = true): void {
  open(getMainRouteName(moduleName ?? getCurrentModuleName()), {}, isDeferred);
}

/** Replaces the focused screen with another one of the same module, immediately. */
function replaceScreen<Name extends Target>(target: Name, ...[params]: Args<Name>): void {
  const routeName = resolve(target);
  if (!routeName) return;
  perform(() => navigationRef.dispatch(StackActions.replace(routeName, params)), false);
}

function back(): void {
  perform(() => {
    logger.log('Navigation: Manually go back');
    if (navigationRef.canGoBack()) navigationRef.goBack();
  }, true);
}

/** Reopens a module with the given stack of screens. */
export function restoreModule(moduleName: ModuleName, routes: StackRoutes): void {
  const state = { routes: routes.map(({ name, params }) => ({ name, params })) };
  perform(() => openModule(moduleName, { state }), false);
}

/** Usable from components and sagas alike. Never throws. */
export const navigationService = {
  back,
  getCurrentRouteName,
  navigate,
  navigateToMain,
  replaceScreen,
};
