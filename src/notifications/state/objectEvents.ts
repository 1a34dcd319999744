import { defineAction } from '@/core/defineAction';
import { getArrayLength } from '@/core/lists';
import { omit, type Records } from '@/core/records';
import { patchSingle } from '@/core/resource/resourceState';
import type { State } from '@/core/types';
import { ROUTES } from '@/server/model/routes';
import { defineResource } from '@/server/state/defineResource';
import { createSelectWrites } from '@/server/state/writes';
import { selectIsLiveChannelDown } from '@/sync/state/liveChannel';
import type { ObjectEvent } from '@/vocabulary/objectEvents';
import { objectEventPropType } from '@/vocabulary/objectEvents';
import { OBJECT_EVENTS_LIMIT, type ObjectEventChange } from '../model/objectEvents';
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

export const errorObjectEvent = defineAction(
  'objectEvents/ERROR_OBJECT_EVENT',
  (eventId: string) => ({ eventId }),
);

/** Keeps a listed event available by its id after it has left the list. */
export const keepObjectEvent = defineAction(
  'objectEvents/KEEP_OBJECT_EVENT',
  (eventId: string) => ({ eventId }),
);

export const changeObjectEvent = defineAction(
  'objectEvents/CHANGE_OBJECT_EVENT_SAGA',
  (eventId: string, change: ObjectEventChange) => ({ change, eventId }),
);

export const changeObjectEvents = defineAction(
  'objectEvents/CHANGE_OBJECT_EVENTS_SAGA',
  (objectEvents: readonly ObjectEvent[], change: ObjectEventChange) => ({ change, objectEvents }),
);

interface ExtraState {
  /** The event whose request by id has failed, if any. */
  readonly failedEventId: string;
  readonly isTruncated: boolean;
  /**
   * Events that were opened or requested by id; null for one that the service does not have. They
   * survive list responses, because the user may be reading one that the list no longer contains.
   */
  readonly single: Records<ObjectEvent | null>;
}

const extraState: ExtraState = { failedEventId: '', isTruncated: false, single: {} };

function addSingle(single: ExtraState['single'], eventId: string, event: ObjectEvent | null) {
  const others = Object.entries(single)
    .filter(([id]) => id !== eventId)
    .slice(1 - MAX_SINGLE_EVENTS);
  return { ...Object.fromEntries(others), [eventId]: event };
}

/** What has happened to the account's objects. Users know these as notifications. */
export const objectEventsResource = defineResource({
  name: 'objectEvents',
  key: 'eventId',
  schema: objectEventPropType,
  route: ROUTES.OBJECT_EVENTS,
  query: selectObjectEventsQuery,
  cache: true,
  preventPatchAdd: true,
  refreshOnResume: true,
  poll: { interval: 60_000, modules: ['notifications'], when: selectIsLiveChannelDown },
  live: { modules: ['map', 'notifications', 'objects'] },
  extraState,
  transient: ['failedEventId'],
  handlers: (on, { patch, receive }) => [
    on(receive, (slice, { body }) => ({
      ...slice,
      isTruncated: getArrayLength(body) >= OBJECT_EVENTS_LIMIT,
    })),
    on(patch, (slice, { changes }) => {
      // A removed event may only have left the list. An open one is then read again by its id.
      const removedIds = Object.keys(changes).filter((id) => !changes[id]);
      return { ...slice, single: patchSingle(slice.single, omit(changes, ...removedIds)) };
    }),
    on(keepObjectEvent, (slice, { eventId }) => {
      const event = slice.data[eventId];
      return event ? { ...slice, single: addSingle(slice.single, eventId, event) } : slice;
    }),
    on(requestObjectEventByEventId, (slice) => ({ ...slice, failedEventId: '' })),
    on(errorObjectEvent, (slice, { eventId }) => ({ ...slice, failedEventId: eventId })),
    on(receiveObjectEvent, (slice, { eventId, objectEvent }) => {
      const single = addSingle(slice.single, eventId, objectEvent);
      if (!slice.data[eventId]) return { ...slice, single };
      return {
        ...slice,
        data: objectEvent ? { ...slice.data, [eventId]: objectEvent } : omit(slice.data, eventId),
        // The event may no longer belong in the list, so the next response must not be a 304.
        etag: null,
        single,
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
} = objectEventsResource;

const selectSingleEvents = (state: State) => objectEventsResource.select(state).single;

export const createSelectObjectEventByEventId =
  (eventId: string) =>
  (state: State): ObjectEvent | undefined =>
    selectObjectEventsData(state)[eventId] ?? selectSingleEvents(state)[eventId] ?? undefined;

/** True once the service has responded that the event does not exist. */
export const createSelectIsObjectEventGone =
  (eventId: string) =>
  (state: State): boolean =>
    selectSingleEvents(state)[eventId] === null;

export const createSelectHasObjectEventFailed =
  (eventId: string) =>
  (state: State): boolean =>
    objectEventsResource.select(state).failedEventId === eventId;

/** Whether the stored events match the current filter. False after a module change or at midnight. */
export const selectObjectEventsFitFilter = (state: State): boolean =>
  objectEventsResource.selectStatus(state) === 'loaded';

export const selectObjectEventsIsTruncated = (state: State): boolean =>
  objectEventsResource.select(state).isTruncated && selectObjectEventsFitFilter(state);

/** Changing several events counts as one write. */
export const OBJECT_EVENTS_WRITES = 'objectEventsLists';

/** Whether the event is being acknowledged or resolved. */
export const createSelectIsObjectEventBusy = (eventId: string) => {
  const selectWrites = createSelectWrites(objectEventsResource.name);
  return (state: State): boolean => eventId in selectWrites(state);
};

const selectListWrites = createSelectWrites(OBJECT_EVENTS_WRITES);

/** Whether several events are being acknowledged, or resolved. */
export const createSelectIsChangingObjectEvents =
  (change: ObjectEventChange) =>
  (state: State): boolean =>
    change in selectListWrites(state);
