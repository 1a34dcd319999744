import { defineAction } from '@/core/defineAction';
import { omit } from '@/core/records';
import type { Records } from '@/core/resource/resourceState';
import type { State } from '@/core/types';
import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import { createSelectWrites } from '@/server/state/writes';
import type { ObjectEvent } from '@/vocabulary/objectEvents';
import { objectEventPropType } from '@/vocabulary/objectEvents';
import type { ObjectEventChange } from '../model/objectEvents';
import { selectObjectEventsQuery } from './objectEventsSmartFilter';

/** Limits the cache; nobody has more of them open at once. */
const MAX_SINGLE_EVENTS = 20;

export const requestObjectEventByEventId = defineAction(
  'objectEvents/FETCH_OBJECT_EVENT_BY_EVENT_ID_SAGA',
  (eventId: string) => ({ eventId }),
);

/** `objectEvent` is null if the service does not have the event. */
export const receiveObjectEvent = defineAction(
  'objectEvents/RECEIVE_OBJECT_EVENT',
  (eventId: string, objectEvent: ObjectEvent | null) => ({ eventId, objectEvent }),
);

export const changeObjectEvent = defineAction(
  'objectEvents/CHANGE_OBJECT_EVENT_SAGA',
  (eventId: string, change: ObjectEventChange) => ({ change, eventId }),
);
export const acknowledgeObjectEvent = (eventId: string) =>
  changeObjectEvent(eventId, 'acknowledge');
export const resolveObjectEvent = (eventId: string) => changeObjectEvent(eventId, 'resolve');

export const changeObjectEvents = defineAction(
  'objectEvents/CHANGE_OBJECT_EVENTS_SAGA',
  (objectEvents: readonly ObjectEvent[], change: ObjectEventChange) => ({ change, objectEvents }),
);
export const acknowledgeObjectEvents = (objectEvents: readonly ObjectEvent[]) =>
  changeObjectEvents(objectEvents, 'acknowledge');
export const resolveObjectEvents = (objectEvents: readonly ObjectEvent[]) =>
  changeObjectEvents(objectEvents, 'resolve');

/**
 * Events that were requested by id; null for one that the service does not have. They survive list
 * responses, because the user may be reading one that the list no longer contains.
 */
const NO_SINGLE_EVENTS: Records<ObjectEvent | null> = {};

/** What has happened to the account's objects. Users know these as notifications. */
export const objectEventsResource = defineResource({
  name: 'objectEvents',
  key: 'eventId',
  schema: objectEventPropType,
  route: ROUTES.OBJECT_EVENTS,
  query: selectObjectEventsQuery,
  cache: true,
  refreshOnResume: true,
  live: { modules: ['map', 'notifications', 'objects'] },
  extraState: { single: NO_SINGLE_EVENTS },
  handlers: (on) => [
    on(receiveObjectEvent, (slice, { eventId, objectEvent }) => {
      const others = Object.entries(slice.single)
        .filter(([id]) => id !== eventId)
        .slice(1 - MAX_SINGLE_EVENTS);
      return {
        ...slice,
        data: objectEvent ? { ...slice.data, [eventId]: objectEvent } : omit(slice.data, eventId),
        // This event may not belong in the list, so the next response must not be a 304.
        etag: null,
        single: { ...Object.fromEntries(others), [eventId]: objectEvent },
      };
    }),
  ],
  normalize: (slice) => ({
    ...slice,
    single: Object.fromEntries(
      Object.entries(slice.single).map(([id, event]) => [id, slice.data[id] ?? event]),
    ),
  }),
});

export const {
  request: requestObjectEvents,
  refresh: refreshObjectEvents,
  diff: diffObjectEvents,
  selectData: selectObjectEventsData,
  selectIsFetching: selectObjectEventsIsFetching,
} = objectEventsResource;

const selectSingleEvents = (state: State) => objectEventsResource.select(state).single;
const selectResult = objectEventsResource.createSelectResult();

export const createSelectObjectEventByEventId =
  (eventId: string) =>
  (state: State): ObjectEvent | undefined =>
    selectObjectEventsData(state)[eventId] ?? selectSingleEvents(state)[eventId] ?? undefined;

/** True once the service has responded that the event does not exist. */
export const createSelectIsObjectEventGone =
  (eventId: string) =>
  (state: State): boolean =>
    selectSingleEvents(state)[eventId] === null;

/** Whether the stored events match the current filter. False after a module change or at midnight. */
export const selectObjectEventsFitFilter = (state: State): boolean =>
  selectResult(state).status === 'loaded';

/** Changing several events counts as one write. */
export const OBJECT_EVENTS_WRITES = 'objectEventsLists';
export type ObjectEventsWrite = Omit<ReturnType<typeof changeObjectEvents>, 'type'>;

/** Whether the event is being acknowledged or resolved. */
export const createSelectIsObjectEventBusy = (eventId: string) => {
  const selectWrites = createSelectWrites(objectEventsResource.name);
  return (state: State): boolean => eventId in selectWrites(state);
};

const selectListWrites = createSelectWrites<ObjectEventsWrite>(OBJECT_EVENTS_WRITES);
const createSelectIsChanging =
  (change: ObjectEventChange) =>
  (state: State): boolean =>
    Object.values(selectListWrites(state)).some(
      ({ next, sent }) => sent.change === change || next?.change === change,
    );
export const selectObjectEventsIsAcknowledgingEvents = createSelectIsChanging('acknowledge');
export const selectObjectEventsIsResolvingEvents = createSelectIsChanging('resolve');
