import type { State } from '@/core/types';
import { getTab } from '../model/tabs';
import { selectNavigationMoreMenuItems } from './tabs';

export const selectModuleBadgeCount = (state: State, moduleName: string): number =>
  getTab(moduleName)?.selectBadgeCount?.(state) ?? 0;

/** The sum of the badges of the modules in the "more" menu. */
export const selectNavigationTabBarIconMoreBadge = (state: State): number =>
  selectNavigationMoreMenuItems(state).reduce(
    (sum, name) => sum + selectModuleBadgeCount(state, name),
    0,
  );
