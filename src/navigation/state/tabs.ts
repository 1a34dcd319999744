import { createSelector } from 'reselect';
import { filterUniqueArray } from '@/core/lists';
import type { State } from '@/core/types';
import { isTablet } from '@/platform/device';
import { getTab, isRegisteredModule } from '../model/tabs';
import { _selectNavigationSelectedSorting, NAVIGATION_SORTINGS_DEFAULT_ORDER } from './navigation';

type Order = readonly string[];

/** Joined into a string, so that the selectors below recompute only when the set changes. */
const selectAllowedModules = (state: State): string =>
  NAVIGATION_SORTINGS_DEFAULT_ORDER.filter(isRegisteredModule)
    .filter((name) => getTab(name)?.selectIsAllowed?.(state) ?? true)
    .join();

/** Removes duplicates, and inserts modules added since the order was saved at their default index. */
function sanitizeNavigationSelectedSorting(order: Order): Order {
  return NAVIGATION_SORTINGS_DEFAULT_ORDER.reduce<Order>(
    (list, name, index) =>
      list.includes(name) ? list : [...list.slice(0, index), name, ...list.slice(index)],
    order.filter(filterUniqueArray),
  );
}

/** The modules that the user may open, in their chosen order. */
export const selectNavigationSelectedSorting = createSelector(
  [_selectNavigationSelectedSorting, selectAllowedModules],
  (order, allowed) =>
    sanitizeNavigationSelectedSorting(order)
      .filter(isRegisteredModule)
      .filter((name) => allowed.split(',').includes(name)),
);

/** How many modules get their own tab; the rest go into the "more" menu. */
const getTabBarButtonCount = (): number => (isTablet() ? 6 : 4);

export const selectNavigationTabBarItems = createSelector(
  [selectNavigationSelectedSorting],
  (order) => order.slice(0, getTabBarButtonCount()),
);
export const selectNavigationMoreMenuItems = createSelector(
  [selectNavigationSelectedSorting],
  (order) => order.slice(getTabBarButtonCount()),
);

/** Whether a module is opened from the "more" menu. */
export const selectIsInMore = (state: State, moduleName: string): boolean =>
  selectNavigationMoreMenuItems(state).some((name) => name === moduleName);
