import { isRecord } from '@/core/records';
import { filterActionsForReducerByStartsWith, type SliceReducer } from '@/core/reducers';
import { createSelectorForResourceData } from '@/core/resource/selectors';
import { sanitizeLastModified } from '@/core/times';
import { NAVIGATOR_MODULE_NAMES } from '@/navigation/model/names';

/** The connection over which the service streams changes of what the current module shows. */
export const PUSH_RESOURCE_NAME = 'push';

/** Resource name to the same name behind a slash, as the service wants to hear it. */
export type PushSchedules = Readonly<Record<string, string>>;

/** What a message says: resource name to records or changes. */
export type PushChannelPayload = Readonly<Record<string, unknown>>;

export const PUSH_PROTOCOL = {
  COMMAND_CONFIG: 'push::config',
  COMMAND_START: 'push::start',
  EVENT_DATA: 'push::data',
  EVENT_PATCH: 'push::patch',
} as const;

const FLEET_RESOURCES = [
  'activeCouplings',
  'addresses',
  'drivers',
  'driverGroupDrivers',
  'driverGroups',
  'electricVehicleStates',
  'objectAvailabilities',
  'objectEvents',
  'objectGroupObjects',
  'objectGroups',
  'objects',
  'orders',
  'trips',
];

/** What each module wants to be told; the others want nothing. */
export const PUSH_SCHEDULE_CONFIG_FOR_MODULES: Readonly<Record<string, readonly string[]>> = {
  [NAVIGATOR_MODULE_NAMES.DRIVERS_MODULE]: [
    'addresses',
    'driverGroupDrivers',
    'driverKpis',
    'driverGroups',
    'drivers',
    'objects',
  ],
  [NAVIGATOR_MODULE_NAMES.MAP_MODULE]: FLEET_RESOURCES,
  [NAVIGATOR_MODULE_NAMES.MESSAGES_MODULE]: ['drivers', 'objectAvailabilities', 'objects'],
  [NAVIGATOR_MODULE_NAMES.NOTIFICATIONS_MODULE]: ['addresses', 'objectEvents', 'objects'],
  [NAVIGATOR_MODULE_NAMES.OBJECTS_MODULE]: FLEET_RESOURCES,
  [NAVIGATOR_MODULE_NAMES.ORDERS_MODULE]: ['addresses', 'drivers', 'objects', 'orders'],
};

export const buildPushSchedules = (resourceNames: readonly string[] = []): PushSchedules =>
  Object.fromEntries(resourceNames.map((name) => [name, `/${name}`]));

export const getPushSchedulesForModuleName = (moduleName: string): PushSchedules =>
  buildPushSchedules(PUSH_SCHEDULE_CONFIG_FOR_MODULES[moduleName]);

/** The youngest change among records, in milliseconds; 0 when none tells. */
export function getNewestLastModified(records: unknown): number {
  if (!Array.isArray(records)) return 0;
  return records.reduce<number>(
    (newest, record) =>
      Math.max(newest, sanitizeLastModified(isRecord(record) && record.lastModified, 0)),
    0,
  );
}

export const INITIATE_PUSH_SAGA = 'push/INITIATE_PUSH_SAGA';
export const REFRESH_PUSH_SAGA = 'push/REFRESH_PUSH_SAGA';
export const STOP_PUSH_SAGA = 'push/STOP_PUSH_SAGA';
export const PUSH_OPENED = 'push/PUSH_OPENED';
export const PUSH_CLOSED = 'push/PUSH_CLOSED';

export const initiatePush = () => ({ type: INITIATE_PUSH_SAGA });
export const refreshPush = () => ({ type: REFRESH_PUSH_SAGA });
export const stopPush = () => ({ type: STOP_PUSH_SAGA });
export const pushOpened = () => ({ type: PUSH_OPENED });
export const pushClosed = () => ({ type: PUSH_CLOSED });

export interface PushState {
  readonly data: { readonly opened: boolean };
}
export const INITIAL_STATE: PushState = { data: { opened: false } };

export const handlePush: SliceReducer<PushState> = (state = INITIAL_STATE, { type }) => {
  if (type === PUSH_OPENED) return { data: { opened: true } };
  return type === PUSH_CLOSED ? INITIAL_STATE : state;
};

export const pushReducer = {
  [PUSH_RESOURCE_NAME]: filterActionsForReducerByStartsWith(handlePush, PUSH_RESOURCE_NAME),
};

export const selectPushDataOpened = createSelectorForResourceData(
  PUSH_RESOURCE_NAME,
  INITIAL_STATE,
  'opened',
);
