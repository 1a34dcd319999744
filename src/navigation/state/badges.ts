import { isNumber } from '@/core/numbers';
import type { State } from '@/core/types';
import { selectHighestRdtInfringementLevel } from '@/drivers/state/rdtInfringements';
import { selectTextMessagesUnreadAmount } from '@/messages/state/textMessages';
import { selectObjectEventsCountAmount } from '@/notifications/state/objectEventsCount';
import type { RdtInfringementLevels } from '@/vocabulary/remainingDrivingTimes';
import { NAVIGATOR_MODULE_NAMES } from '../model/names';
import { selectNavigationMoreMenuItems } from './tabs';

/** What waits for the user in a module: so many things, or an infringement of a driving-time rule. */
export type Badge = number | RdtInfringementLevels | undefined;

const { DRIVERS_MODULE, MESSAGES_MODULE, MORE_MODULE, NOTIFICATIONS_MODULE } =
  NAVIGATOR_MODULE_NAMES;

const SOURCES: Readonly<Record<string, (state: State) => Badge>> = {
  [DRIVERS_MODULE]: selectHighestRdtInfringementLevel,
  [MESSAGES_MODULE]: selectTextMessagesUnreadAmount,
  [NOTIFICATIONS_MODULE]: selectObjectEventsCountAmount,
};

/** How many things wait in the modules below "more"; an infringement counts as one. */
export const selectNavigationTabBarIconMoreBadge = (state: State): number =>
  selectNavigationMoreMenuItems(state)
    .map((name) => SOURCES[name]?.(state))
    .reduce<number>((sum, badge) => sum + (isNumber(badge) ? badge : Number(Boolean(badge))), 0);

export const selectModuleBadge = (state: State, moduleName: string): Badge =>
  moduleName === MORE_MODULE
    ? selectNavigationTabBarIconMoreBadge(state)
    : SOURCES[moduleName]?.(state);
