import { createSelector } from 'reselect';
import { omit } from '@/core/records';
import {
  filterActionsForReducerByStartsWith,
  isValidAction,
  type SliceReducer,
} from '@/core/reducers';
import { type ResourceState, STATE_FETCH_STATES } from '@/core/resource/resourceState';
import {
  createSelectorForResource,
  createSelectorForResourceData,
} from '@/core/resource/selectors';
import { getUpdatedSelectedSorting } from '@/core/sorting';
import type { State } from '@/core/types';
import { NAVIGATOR_MODULE_NAMES } from '../model/names';

/** Where the user is, and the order in which he wants the modules. */
export const NAVIGATION_RESOURCE_NAME = 'navigation';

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
  readonly moduleName: string;
  readonly routeName: string;
  /** The user's complete order of modules, those without a right included. */
  readonly selectedSorting: readonly string[];
}
export type NavigationState = ResourceState<NavigationData>;

export const INITIAL_STATE_NAVIGATION: NavigationState = {
  data: {
    isBottomTabBarVisible: true,
    isReady: false,
    moduleName: '',
    routeName: '',
    selectedSorting: NAVIGATION_SORTINGS_DEFAULT_ORDER,
  },
  etag: null,
  fetchState: STATE_FETCH_STATES.IDLE,
  isInitialState: true,
  lastFetched: null,
  lastModified: null,
};

export const CHANGE_IS_BOTTOM_TAB_BAR_VISIBLE = 'navigation/CHANGE_IS_BOTTOM_TAB_BAR_VISIBLE';
export const CHANGE_IS_READY = 'navigation/CHANGE_IS_READY';
export const CHANGE_SELECTED_SORTING = 'navigation/CHANGE_SELECTED_SORTING';
export const CHANGE_NAVIGATION_ROUTE_NAME = 'navigation/CHANGE_NAVIGATION_ROUTE_NAME';
export const CHANGE_NAVIGATION_MODULE_NAME = 'navigation/CHANGE_NAVIGATION_MODULE_NAME';
export const CHANGE_NAVIGATION_ROUTE_NAME_SAGA = 'navigation/CHANGE_NAVIGATION_ROUTE_NAME_SAGA';
export const ADJUST_INITIAL_ROUTE_NAME_SAGA = 'navigation/ADJUST_INITIAL_ROUTE_NAME_SAGA';

const now = () => ({ lastModified: Date.now() });

export const adjustInitialRouteName = () => ({ type: ADJUST_INITIAL_ROUTE_NAME_SAGA, ...now() });
export const changeIsBottomTabBarVisible = (isBottomTabBarVisible: boolean) => ({
  type: CHANGE_IS_BOTTOM_TAB_BAR_VISIBLE,
  isBottomTabBarVisible,
  ...now(),
});
export const changeIsReady = (isReady?: boolean) => ({ type: CHANGE_IS_READY, isReady, ...now() });
/** Reports where the router is; the workflow turns it into the changes of route and module. */
export const changeRouteName = (routeName: string) => ({
  type: CHANGE_NAVIGATION_ROUTE_NAME_SAGA,
  routeName,
  ...now(),
});
export const changeSelectedSorting = (sortingOption: string, sortingIndex: number) => ({
  type: CHANGE_SELECTED_SORTING,
  sortingOption,
  sortingIndex,
  ...now(),
});

export const handleNavigation: SliceReducer<NavigationState> = (
  state = INITIAL_STATE_NAVIGATION,
  action,
) => {
  if (!isValidAction(action)) return state;
  const change = (data: Partial<NavigationData>): NavigationState => ({
    ...state,
    data: { ...state.data, ...data },
    isInitialState: false,
    lastModified: action.lastModified as number,
  });
  switch (action.type) {
    case CHANGE_IS_BOTTOM_TAB_BAR_VISIBLE:
      return change({ isBottomTabBarVisible: action.isBottomTabBarVisible as boolean });
    case CHANGE_IS_READY:
      return change({
        isReady: typeof action.isReady === 'boolean' ? action.isReady : !state.data.isReady,
      });
    case CHANGE_SELECTED_SORTING:
      return change({
        selectedSorting: getUpdatedSelectedSorting(
          state.data,
          NAVIGATION_SORTINGS_DEFAULT_ORDER,
          action.sortingOption as string,
          action.sortingIndex as number,
        ),
      });
    case CHANGE_NAVIGATION_ROUTE_NAME:
      return change({ routeName: action.routeName as string });
    case CHANGE_NAVIGATION_MODULE_NAME:
      return change({ moduleName: action.moduleName as string });
    default:
      return state;
  }
};

export const navigationReducer = {
  [NAVIGATION_RESOURCE_NAME]: filterActionsForReducerByStartsWith(
    handleNavigation,
    NAVIGATION_RESOURCE_NAME,
  ),
};

const selectField = <Key extends keyof NavigationData>(key: Key) =>
  createSelectorForResourceData(NAVIGATION_RESOURCE_NAME, INITIAL_STATE_NAVIGATION, key);

export const selectNavigation = createSelectorForResource(
  NAVIGATION_RESOURCE_NAME,
  INITIAL_STATE_NAVIGATION,
);
export const selectNavigationIsReady = selectField('isReady');
export const selectNavigationModuleName = selectField('moduleName');
export const selectNavigationRouteName = selectField('routeName');
/** The order as the user left it, whatever his rights. */
export const _selectNavigationSelectedSorting = selectField('selectedSorting');
export const _selectNavigationIsBottomTabBarVisible = selectField('isBottomTabBarVisible');

/** Screens keep room for the tab bar; before the sign-in there is none. */
export const selectNavigationIsBottomTabBarVisible = (state: State): boolean => {
  const moduleName = selectNavigationModuleName(state);
  const isSignedIn = moduleName !== '' && moduleName !== NAVIGATOR_MODULE_NAMES.AUTH_MODULE;
  return isSignedIn && _selectNavigationIsBottomTabBarVisible(state);
};

/** What outlives a restart: where the user was does not. */
export const selectNavigationCache = createSelector([selectNavigation], (navigation) => ({
  ...navigation,
  data: omit(navigation.data, 'isReady', 'moduleName', 'routeName'),
}));
