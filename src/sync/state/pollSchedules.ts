import type { State } from '@/core/types';
import { NAVIGATOR_MODULE_NAMES, NAVIGATOR_ROUTE_NAMES } from '@/navigation/model/names';
import {
  selectNavigationModuleName,
  selectNavigationRouteName,
} from '@/navigation/state/navigation';

/** A resource that is asked for again and again, with the pause between two answers. */
export interface PollSchedule {
  readonly resourceName: string;
  readonly milliseconds: number;
}

const MINUTE = 60_000;

const TEXT_MESSAGES: PollSchedule = { resourceName: 'textMessages', milliseconds: 10_000 };
const OBJECT_EVENTS_COUNT: PollSchedule = {
  resourceName: 'objectEventsCount',
  milliseconds: MINUTE,
};
const DRIVERS: PollSchedule = { resourceName: 'drivers', milliseconds: MINUTE };
const DRIVING_TIMES: PollSchedule = { resourceName: 'rdt', milliseconds: MINUTE };
const PUSH_SUBSCRIPTIONS: PollSchedule = {
  resourceName: 'pushNotificationSubscriptions',
  milliseconds: MINUTE,
};
const TRIPS: PollSchedule = { resourceName: 'trips', milliseconds: MINUTE };
const ACCOUNT_USERS: PollSchedule = { resourceName: 'rovantaUsers', milliseconds: MINUTE };

export const ROUTE_NAME_POLL_SCHEDULES: Readonly<Record<string, readonly PollSchedule[]>> = {
  [NAVIGATOR_ROUTE_NAMES.MAP_SCREEN_DETAILS_MESSAGES]: [TEXT_MESSAGES],
  [NAVIGATOR_ROUTE_NAMES.MAP_SCREEN_DETAILS_TRIP_MAP]: [TRIPS],
  [NAVIGATOR_ROUTE_NAMES.MESSAGES_SCREEN_DETAILS]: [TEXT_MESSAGES],
  [NAVIGATOR_ROUTE_NAMES.OBJECTS_SCREEN_DETAILS]: [TRIPS, DRIVING_TIMES],
  [NAVIGATOR_ROUTE_NAMES.OBJECTS_SCREEN_DETAILS_TRIP_MAP]: [TRIPS],
};

export const MODULE_NAME_POLL_SCHEDULES: Readonly<Record<string, readonly PollSchedule[]>> = {
  [NAVIGATOR_MODULE_NAMES.DRIVERS_MODULE]: [DRIVERS, DRIVING_TIMES],
  [NAVIGATOR_MODULE_NAMES.MAP_MODULE]: [
    DRIVERS,
    OBJECT_EVENTS_COUNT,
    DRIVING_TIMES,
    TEXT_MESSAGES,
    TRIPS,
  ],
  [NAVIGATOR_MODULE_NAMES.MESSAGES_MODULE]: [
    DRIVERS,
    OBJECT_EVENTS_COUNT,
    TEXT_MESSAGES,
    ACCOUNT_USERS,
  ],
  [NAVIGATOR_MODULE_NAMES.MORE_MODULE]: [OBJECT_EVENTS_COUNT, TEXT_MESSAGES],
  [NAVIGATOR_MODULE_NAMES.NOTIFICATIONS_MODULE]: [OBJECT_EVENTS_COUNT],
  [NAVIGATOR_MODULE_NAMES.OBJECTS_MODULE]: [DRIVERS, OBJECT_EVENTS_COUNT, TEXT_MESSAGES],
  [NAVIGATOR_MODULE_NAMES.ORDERS_MODULE]: [OBJECT_EVENTS_COUNT, TEXT_MESSAGES],
  [NAVIGATOR_MODULE_NAMES.SETTINGS_MODULE]: [PUSH_SUBSCRIPTIONS],
};

/** What is polled now: a resource that both the screen and its module list is polled once. */
export function selectPollSchedules(state: State): readonly PollSchedule[] {
  const byRoute = ROUTE_NAME_POLL_SCHEDULES[selectNavigationRouteName(state)] ?? [];
  const byModule = MODULE_NAME_POLL_SCHEDULES[selectNavigationModuleName(state)] ?? [];
  return [...new Set([...byRoute, ...byModule])];
}
