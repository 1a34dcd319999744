import { omit } from '@/core/records';
import type { SliceReducer } from '@/core/reducers';
import { createActions } from '@/core/resource/actions';
import { createReducer } from '@/core/resource/createReducer';
import { INITIAL_STATE, type Records, type ResourceState } from '@/core/resource/resourceState';
import { createSelectorForResource, createSelectors } from '@/core/resource/selectors';
import type { State } from '@/core/types';
import { createSelectWrites } from '@/server/state/writes';
import type { ObjectEvent } from '@/vocabulary/objectEvents';
import type { ObjectEventChange } from '../model/objectEvents';
import { selectObjectEventsQuery } from './objectEventsSmartFilter';

/** What has happened to the account's objects; users know it as notifications. */
export const OBJECT_EVENTS_RESOURCE_NAME = 'objectEvents';
export const OBJECT_EVENTS_RESOURCE_KEY = 'eventId';

export interface ObjectEventsState extends ResourceState<Records<ObjectEvent>> {
  /**
   * Events that were asked for by their id, null for one that the service does not have. They outlive
   * the list's answers: somebody may be reading one that the list no longer holds.
   */
  readonly single: Records<ObjectEvent | null>;
}

export const INITIAL_OBJECT_EVENTS_STATE: ObjectEventsState = { ...INITIAL_STATE, single: {} };

/** Nobody has more of them open; the device keeps them, too. */
const MOST_SINGLE_EVENTS = 20;

export const FETCH_OBJECT_EVENT_BY_EVENT_ID_SAGA =
  'objectEvents/FETCH_OBJECT_EVENT_BY_EVENT_ID_SAGA';
export const RECEIVE_OBJECT_EVENT = 'objectEvents/RECEIVE_OBJECT_EVENT';
export const CHANGE_OBJECT_EVENT_SAGA = 'objectEvents/CHANGE_OBJECT_EVENT_SAGA';
export const CHANGE_OBJECT_EVENTS_SAGA = 'objectEvents/CHANGE_OBJECT_EVENTS_SAGA';

export const {
  diffAction: diffObjectEvents,
  refreshAction: refreshObjectEvents,
  requestAction: requestObjectEvents,
} = createActions({ resourceName: OBJECT_EVENTS_RESOURCE_NAME });

export const requestObjectEventByEventId = (eventId: string) => ({
  type: FETCH_OBJECT_EVENT_BY_EVENT_ID_SAGA,
  eventId,
});
/** Null: the service does not have it. */
export const receiveObjectEvent = (eventId: string, objectEvent: ObjectEvent | null) => ({
  type: RECEIVE_OBJECT_EVENT,
  eventId,
  objectEvent,
});

const changeObjectEvent = (eventId: string, change: ObjectEventChange) => ({
  type: CHANGE_OBJECT_EVENT_SAGA,
  change,
  eventId,
});
export type ChangeObjectEventAction = ReturnType<typeof changeObjectEvent>;
export const acknowledgeObjectEvent = (eventId: string) =>
  changeObjectEvent(eventId, 'acknowledge');
export const resolveObjectEvent = (eventId: string) => changeObjectEvent(eventId, 'resolve');

const changeObjectEvents = (objectEvents: readonly ObjectEvent[], change: ObjectEventChange) => ({
  type: CHANGE_OBJECT_EVENTS_SAGA,
  change,
  objectEvents,
});
export type ChangeObjectEventsAction = ReturnType<typeof changeObjectEvents>;
export const acknowledgeObjectEvents = (objectEvents: readonly ObjectEvent[]) =>
  changeObjectEvents(objectEvents, 'acknowledge');
export const resolveObjectEvents = (objectEvents: readonly ObjectEvent[]) =>
  changeObjectEvents(objectEvents, 'resolve');

const reduceList = createReducer<Records<ObjectEvent>>({
  resourceName: OBJECT_EVENTS_RESOURCE_NAME,
  resourceKey: OBJECT_EVENTS_RESOURCE_KEY,
  initialState: INITIAL_OBJECT_EVENTS_STATE,
});

export const handleObjectEvents: SliceReducer<ObjectEventsState> = (
  state = INITIAL_OBJECT_EVENTS_STATE,
  action,
) => {
  if (action.type === RECEIVE_OBJECT_EVENT) {
    const { eventId, objectEvent } = action as ReturnType<typeof receiveObjectEvent>;
    const others = Object.entries(state.single)
      .filter(([id]) => id !== eventId)
      .slice(1 - MOST_SINGLE_EVENTS);
    return {
      ...state,
      data: objectEvent ? { ...state.data, [eventId]: objectEvent } : omit(state.data, eventId),
      // The next list is to come whole: this event may not belong to it.
      etag: null,
      single: { ...Object.fromEntries(others), [eventId]: objectEvent },
    };
  }
  const next = reduceList(state, action);
  if (next === state) return state;
  const single = Object.fromEntries(
    Object.entries(state.single).map(([eventId, event]) => [eventId, next.data[eventId] ?? event]),
  );
  return { ...state, ...next, single };
};
export const objectEventsReducer = { [OBJECT_EVENTS_RESOURCE_NAME]: handleObjectEvents };

export const {
  selectorForResourceData: selectObjectEventsData,
  selectorForResourceIsFetching: selectObjectEventsIsFetching,
  selectorForResourceQuestion: selectObjectEventsQuestion,
} = createSelectors<Records<ObjectEvent>>({ resourceName: OBJECT_EVENTS_RESOURCE_NAME });

const selectSingleEvents = createSelectorForResource(
  OBJECT_EVENTS_RESOURCE_NAME,
  INITIAL_OBJECT_EVENTS_STATE,
  'single',
);

export const createSelectObjectEventByEventId =
  (eventId: string) =>
  (state: State): ObjectEvent | undefined =>
    selectObjectEventsData(state)[eventId] ?? selectSingleEvents(state)[eventId] ?? undefined;

/** The service was asked for the event and does not have it. */
export const createSelectIsObjectEventGone =
  (eventId: string) =>
  (state: State): boolean =>
    selectSingleEvents(state)[eventId] === null;

/**
 * Whether the events are those that the filter in force asks for. Another module, or a new day, has
 * other ones: whoever shows them then asks at once.
 */
export const selectObjectEventsFitFilter = (state: State): boolean =>
  selectObjectEventsQuestion(state)?.includes(JSON.stringify(selectObjectEventsQuery(state))) ??
  false;

/** A change of many events is one write. */
export const OBJECT_EVENTS_WRITES = 'objectEventsLists';
export type ObjectEventsWrite = Pick<ChangeObjectEventsAction, 'change' | 'objectEvents'>;

/** Whether the event is being acknowledged or resolved. */
export const createSelectIsObjectEventBusy = (eventId: string) => {
  const selectWrites = createSelectWrites(OBJECT_EVENTS_RESOURCE_NAME);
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
