/*
 * Loads single object events and sends the user's changes, to one event or to many, keeping the
 * list and the count in step. Changes go through `writeSaga`, which gets one generator to send the
 * change and another to read the current state. Responses are stored first; then the list's
 * reading is repeated and the count refreshed. `objectEventsSaga` connects the actions to these
 * sagas.
 */
import { call, put, type SagaGenerator, select, take, takeEvery } from 'typed-redux-saga';
import { logger } from '@/core/logger';
import { isEmpty } from '@/core/records';
import { showToast } from '@/core/state/toast';
import { isValidString } from '@/core/strings';
import { apiAction, fetchApiAction } from '@/server/effects/apiCall';
import { createSagas } from '@/server/effects/createSagas';
import { writeSaga } from '@/server/effects/writeSaga';
import { NotFoundError } from '@/server/model/errors';
import { ROUTES } from '@/server/model/routes';
import { writeEnded } from '@/server/state/writes';
import type { ObjectEvent } from '@/vocabulary/objectEvents';
import type { ObjectEventChange } from '../model/objectEvents';
import {
  changeObjectEvent,
  changeObjectEvents,
  createSelectIsChangingObjectEvents,
  diffObjectEvents,
  errorObjectEvent,
  OBJECT_EVENTS_WRITES,
  objectEventsResource,
  receiveObjectEvent,
  refreshObjectEvents,
  requestObjectEventByEventId,
  selectObjectEventsIsTruncated,
} from '../state/objectEvents';
import { refreshObjectEventsCount } from '../state/objectEventsCount';

const { fetchRecord, repeatReading } = createSagas(objectEventsResource);

/** Keeps the badges in step with what the user sees and does. */
function* refreshCountSaga() {
  yield* put(refreshObjectEventsCount());
}

/** Fetches one event regardless of the list's filter. Returns `undefined` on failure. */
export function* requestObjectEventByEventIdSaga({
  eventId,
}: ReturnType<typeof requestObjectEventByEventId>): SagaGenerator<ObjectEvent | undefined> {
  if (!isValidString(eventId)) return undefined;
  try {
    const body = yield* fetchRecord({ routeSuffix: [eventId] });
    // An empty body counts as a failure and not as a missing event, so it ends in
    // `errorObjectEvent` below.
    if (isEmpty(body)) throw new Error(`No event in the response for ${eventId}`);
    const objectEvent = body as ObjectEvent;
    yield* put(receiveObjectEvent(eventId, objectEvent));
    yield* refreshCountSaga();
    return objectEvent;
  } catch (error) {
    logger.warn(error);
    // Only a `NotFoundError` stores `null`, which marks the event as gone. Other failures, such as
    // a 403, leave open whether it exists and can be retried.
    yield* put(
      error instanceof NotFoundError
        ? receiveObjectEvent(eventId, null)
        : errorObjectEvent(eventId),
    );
    return undefined;
  }
}

/** Sends a change and stores the returned events. Returns whether there were any. */
function* postObjectEventSaga(
  routeSuffix: readonly string[],
  payload?: unknown,
): SagaGenerator<boolean> {
  const request = apiAction.post(ROUTES.OBJECT_EVENTS, { payload, routeSuffix });
  const { body } = yield* call(fetchApiAction, request);
  if (!isEmpty(body)) {
    // Stored before the reading is repeated, so the user sees the change without waiting for the
    // list.
    yield* put(diffObjectEvents(body));
  }
  yield* repeatReading();
  yield* refreshCountSaga();
  return !isEmpty(body);
}

/**
 * Names the field that shows whether a change has taken effect: after `resolve`, the event's
 * `resolved` must be true.
 */
const EFFECTS = { acknowledge: 'acknowledged', resolve: 'resolved' } as const;

function* changeObjectEventSaga({ change, eventId }: ReturnType<typeof changeObjectEvent>) {
  yield* writeSaga<ObjectEventChange>({
    resourceName: objectEventsResource.name,
    id: eventId,
    value: change,
    *send(value) {
      return (yield* postObjectEventSaga([eventId, value])) ? value : undefined;
    },
    *read(value) {
      // Called directly instead of dispatching the action, because the returned event is needed to
      // check the change. A failed request gives `undefined`, so the change counts as not
      // confirmed.
      const objectEvent = yield* requestObjectEventByEventIdSaga(
        requestObjectEventByEventId(eventId),
      );
      return objectEvent?.[EFFECTS[value]] ? value : undefined;
    },
  });
}

function* changeObjectEventsSaga({ change, objectEvents }: ReturnType<typeof changeObjectEvents>) {
  if (objectEvents.length === 0) return;
  yield* writeSaga<readonly ObjectEvent[]>({
    resourceName: OBJECT_EVENTS_WRITES,
    // Resolving does not make up for a failure to acknowledge.
    id: change,
    value: objectEvents,
    *send(value) {
      // A late response to the other change would undo this one in the store.
      const other = change === 'resolve' ? 'acknowledge' : 'resolve';
      const selectIsBusy = createSelectIsChangingObjectEvents(other);
      // Another write may be the one that ended, so the condition is checked again after each
      // `writeEnded`.
      while (yield* select(selectIsBusy)) yield* take(writeEnded.match);

      // Must be read before the post, which stores events and repeats the reading; afterwards the
      // flag may describe a different list.
      const isTruncated = yield* select(selectObjectEventsIsTruncated);
      yield* postObjectEventSaga([change], value);
      if (isTruncated) {
        yield* put(showToast('app_notifications_more_left', 'warning'));
        // The resolved events make room for those that were cut off.
        yield* put(refreshObjectEvents());
      }
      return value;
    },
    // Does not check event by event whether the change arrived. It refreshes the list to show the
    // server's state and confirms nothing.
    *read() {
      yield* put(refreshObjectEvents());
      return undefined;
    },
  });
}

export function* objectEventsSaga() {
  // A newly received list can differ from what the count was based on, so it refreshes the count
  // too.
  yield* takeEvery(objectEventsResource.receive.match, refreshCountSaga);
  yield* takeEvery(requestObjectEventByEventId.match, requestObjectEventByEventIdSaga);
  yield* takeEvery(changeObjectEvent.match, changeObjectEventSaga);
  yield* takeEvery(changeObjectEvents.match, changeObjectEventsSaga);
}
