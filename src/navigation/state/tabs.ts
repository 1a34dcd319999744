import { createSelector } from 'reselect';
import {
  selectHasMapControlFlag,
  selectHasMessagesControlFlag,
  selectHasViewAddressControlFlag,
  selectHasViewDriversControlFlag,
  selectHasViewObjectControlFlag,
  selectHasViewObjectEventsControlFlag,
  selectHasViewOrderControlFlag,
} from '@/account/state/permissions';
import { filterUniqueArray } from '@/core/lists';
import { isPad } from '@/platform/device';
import { getModules } from '../model/modules';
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
  return NAVIGATION_SORTINGS_DEFAULT_ORDER.reduce(
    (list, name, index) =>
      list.includes(name) ? list : [...list.slice(0, index), name, ...list.slice(index)],
    order.filter(filterUniqueArray),
  );
}

/** The modules that the user can open, in his order. */
export const selectNavigationSelectedSorting = createSelector(
  [_selectNavigationSelectedSorting, selectForbiddenModules, getModules],
  (order, forbidden, modules) =>
    sanitizeNavigationSelectedSorting(order).filter(
      (name) => Object.hasOwn(modules, name) && !forbidden.includes(name),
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
