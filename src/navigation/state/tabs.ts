import { createSelector } from 'reselect';
import {
  selectHasMapControlFlag,
  selectHasMessagesControlFlag,
  selectHasViewAddressControlFlag,
  selectHasViewDriversControlFlag,
  selectHasViewObjectControlFlag,
  selectHasViewObjectEventsControlFlag,
  selectHasViewOrderControlFlag,
} from '@/account/state/rights';
import { isNumber } from '@/core/numbers';
import { getSelectedSorting } from '@/core/sorting';
import type { State } from '@/core/types';
import { isPad } from '@/platform/device';
import { type Badge, getModule, getModules } from '../model/modules';
import { NAVIGATOR_MODULE_NAMES } from '../model/names';
import { _selectNavigationSelectedSorting, NAVIGATION_SORTINGS_DEFAULT_ORDER } from './navigation';

type Order = readonly string[];

/** The settings need no right: there is always one module to open. */
const selectForbiddenModules = createSelector(
  [
    selectHasMapControlFlag,
    selectHasViewObjectControlFlag,
    selectHasViewDriversControlFlag,
    selectHasViewObjectEventsControlFlag,
    selectHasMessagesControlFlag,
    selectHasViewOrderControlFlag,
    selectHasViewAddressControlFlag,
  ],
  (map, objects, drivers, notifications, messages, orders, addresses) =>
    Object.entries({ map, objects, drivers, notifications, messages, orders, addresses })
      .filter(([, isAllowed]) => !isAllowed)
      .map(([name]) => name),
);

/** Modules that a newer build has added come in at their usual place. */
export function sanitizeNavigationSelectedSorting(order: Order): Order {
  if (order.length >= NAVIGATION_SORTINGS_DEFAULT_ORDER.length) return order;
  return NAVIGATION_SORTINGS_DEFAULT_ORDER.reduce(
    (list, name, index) =>
      list.includes(name) ? list : [...list.slice(0, index), name, ...list.slice(index)],
    order,
  );
}

/** The modules that the user can open, in his order. */
export const selectNavigationSelectedSorting = createSelector(
  [_selectNavigationSelectedSorting, selectForbiddenModules, getModules],
  (order, forbidden, modules) =>
    sanitizeNavigationSelectedSorting(order).filter(
      (name) => name in modules && !forbidden.includes(name),
    ),
);

/** So many modules have a tab of their own; the others lie below "more". */
export const getTabBarButtonCount = (): number => (isPad() ? 6 : 4);

export const selectNavigationTabBarItems = createSelector(
  [selectNavigationSelectedSorting],
  (order) => order.slice(0, getTabBarButtonCount()),
);
export const selectNavigationMoreMenuItems = createSelector(
  [selectNavigationSelectedSorting],
  (order) => order.slice(getTabBarButtonCount()),
);

/**
 * Where `changeSelectedSorting` has to put a module that shall take the given place among those the
 * user sees: the stored order holds the hidden ones too.
 */
export const getFullSortingIndex = (order: Order, visible: Order, visibleIndex: number): number =>
  getSelectedSorting({ selectedSorting: order }, NAVIGATION_SORTINGS_DEFAULT_ORDER).indexOf(
    visible[visibleIndex] ?? '',
  );

const getModuleBadge = (state: State, moduleName: string): Badge =>
  getModule(moduleName)?.selectBadge?.(state);

/** How many things wait in the modules below "more"; an infringement counts as one. */
export const selectNavigationTabBarIconMoreBadge = (state: State): number =>
  selectNavigationMoreMenuItems(state)
    .map((name) => getModuleBadge(state, name))
    .reduce<number>((sum, badge) => sum + (isNumber(badge) ? badge : Number(Boolean(badge))), 0);

export const selectModuleBadge = (state: State, moduleName: string): Badge =>
  moduleName === NAVIGATOR_MODULE_NAMES.MORE_MODULE
    ? selectNavigationTabBarIconMoreBadge(state)
    : getModuleBadge(state, moduleName);
