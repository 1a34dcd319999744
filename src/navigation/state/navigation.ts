/*
 * Keeps the current route and module, the readiness flag, the tab bar's visibility and the order
 * of modules in one slice, with the actions and selectors around them. adjustInitialRouteName and
 * changeRouteName have no handler here and leave this state as it is; the handled actions each
 * replace one field. Route and module are set by separate actions, so between the two dispatches
 * the state can pair a new route with the previous module.
 */
import { defineAction } from '@/core/defineAction';
import { defineSlice } from '@/core/defineSlice';
import { omit } from '@/core/records';
import { type DataSlice, selectField, withData } from '@/core/sliceData';
import { getUpdatedSelectedSorting } from '@/core/sorting';
import type { State } from '@/core/types';
import {
  getModuleNameFromRouteName,
  isValidRouteName,
  NAVIGATOR_MODULE_NAMES,
} from '../model/names';

/**
 * Serves both as the initial order and as the reference for a move, from which modules missing in
 * a stored order are filled in.
 */
export const NAVIGATION_SORTINGS_DEFAULT_ORDER: readonly string[] = [
  NAVIGATOR_MODULE_NAMES.MAP_MODULE,
  NAVIGATOR_MODULE_NAMES.OBJECTS_MODULE,
  NAVIGATOR_MODULE_NAMES.MESSAGES_MODULE,
  NAVIGATOR_MODULE_NAMES.ORDERS_MODULE,
  NAVIGATOR_MODULE_NAMES.DRIVERS_MODULE,
  NAVIGATOR_MODULE_NAMES.NOTIFICATIONS_MODULE,
  NAVIGATOR_MODULE_NAMES.ADDRESSES_MODULE,
  NAVIGATOR_MODULE_NAMES.SETTINGS_MODULE,
];

export interface NavigationData {
  readonly isBottomTabBarVisible: boolean;
  /** The navigation container is ready and the boot splash hidden. */
  readonly isReady: boolean;
  /**
   * Empty until the first moduleNameChanged, which selectNavigationIsBottomTabBarVisible takes as
   * not signed in.
   */
  readonly moduleName: string;
  readonly routeName: string;
  /** The user's complete order of modules, including those they have no permission for. */
  readonly selectedSorting: readonly string[];
}

export const adjustInitialRouteName = defineAction('navigation/ADJUST_INITIAL_ROUTE_NAME_SAGA');
export const changeIsBottomTabBarVisible = defineAction(
  'navigation/CHANGE_IS_BOTTOM_TAB_BAR_VISIBLE',
  (isBottomTabBarVisible: boolean) => ({ isBottomTabBarVisible }),
);
/** Toggles when called without a value. */
export const changeIsReady = defineAction('navigation/CHANGE_IS_READY', (isReady?: boolean) => ({
  isReady,
}));
/** The router's report. Sagas wait for `routeNameChanged` and `moduleNameChanged`, which follow. */
export const changeRouteName = defineAction(
  'navigation/CHANGE_NAVIGATION_ROUTE_NAME_SAGA',
  (routeName: string) => ({ routeName }),
);
/**
 * Stores the route alone; the module does not follow from it and needs its own action.
 */
export const routeNameChanged = defineAction(
  'navigation/CHANGE_NAVIGATION_ROUTE_NAME',
  (routeName: string) => ({ routeName }),
);
/**
 * Also decides which entry a filter action for CURRENT_MODULE changes, because
 * resolveCurrentModule reads the stored name when such an action is reduced.
 */
export const moduleNameChanged = defineAction(
  'navigation/CHANGE_NAVIGATION_MODULE_NAME',
  (moduleName: string) => ({ moduleName }),
);
/**
 * The index counts in the complete order, including modules the user cannot see, so a position in
 * a filtered list may be a different number.
 */
export const changeSelectedSorting = defineAction(
  'navigation/CHANGE_SELECTED_SORTING',
  (sortingOption: string, sortingIndex: number) => ({ sortingOption, sortingIndex }),
);

/** The current route and module, and the user's order of modules. */
export const navigationSlice = defineSlice<DataSlice<NavigationData>>({
  name: 'navigation',
  initialState: {
    data: {
      isBottomTabBarVisible: true,
      isReady: false,
      moduleName: '',
      routeName: '',
      selectedSorting: NAVIGATION_SORTINGS_DEFAULT_ORDER,
    },
  },
  cache: {
    scope: 'user',
    // These three describe the running session: a stored route or a stored isReady of true would
    // claim a screen that a fresh start has not mounted yet.
    toStored: ({ data }) => ({ data: omit(data, 'isReady', 'moduleName', 'routeName') }),
  },
  // The toggle of isReady works through a default value, which applies only to undefined, so an
  // explicit false is stored as false.
  handlers: (on) => [
    on(changeIsBottomTabBarVisible, (state, { isBottomTabBarVisible }) =>
      withData(state, { isBottomTabBarVisible }),
    ),
    on(changeIsReady, (state, { isReady = !state.data.isReady }) => withData(state, { isReady })),
    on(routeNameChanged, (state, { routeName }) => withData(state, { routeName })),
    on(moduleNameChanged, (state, { moduleName }) => withData(state, { moduleName })),
    on(changeSelectedSorting, (state, { sortingOption, sortingIndex }) =>
      withData(state, {
        selectedSorting: getUpdatedSelectedSorting(
          state.data,
          NAVIGATION_SORTINGS_DEFAULT_ORDER,
          sortingOption,
          sortingIndex,
        ),
      }),
    ),
  ],
});

export const selectNavigationIsReady = selectField(navigationSlice, 'isReady');
export const selectNavigationModuleName = selectField(navigationSlice, 'moduleName');
export const selectNavigationRouteName = selectField(navigationSlice, 'routeName');
/** The stored order, regardless of permissions. */
export const _selectNavigationSelectedSorting = selectField(navigationSlice, 'selectedSorting');
/**
 * The bare flag, without regard to sign-in: in the initial state this gives true, while
 * selectNavigationIsBottomTabBarVisible gives false.
 */
export const _selectNavigationIsBottomTabBarVisible = selectField(
  navigationSlice,
  'isBottomTabBarVisible',
);

/** False while the app is loading, and on the sign-in and lite screens. */
export function selectAreTabsShown(state: State): boolean {
  const { AUTH_MODULE, LITE_MODULE } = NAVIGATOR_MODULE_NAMES;
  const routeName = selectNavigationRouteName(state);
  // Derived from the route instead of read from the state, so the answer is right even before
  // moduleNameChanged has followed a new route.
  const moduleName = getModuleNameFromRouteName(routeName);
  return isValidRouteName(routeName) && moduleName !== AUTH_MODULE && moduleName !== LITE_MODULE;
}

/** Whether screens must leave room for the tab bar. There is none before sign-in. */
export const selectNavigationIsBottomTabBarVisible = (state: State): boolean => {
  const moduleName = selectNavigationModuleName(state);
  // Only the empty name and the sign-in module count as signed out; for any other module, the lite
  // one included, the stored flag decides.
  const isSignedIn = moduleName !== '' && moduleName !== NAVIGATOR_MODULE_NAMES.AUTH_MODULE;
  return isSignedIn && _selectNavigationIsBottomTabBarVisible(state);
};
