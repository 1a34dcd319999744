import { call, put, type SagaGenerator, takeEvery } from 'typed-redux-saga';
import { logger } from '@/core/logger';
import { isEmpty } from '@/core/records';
import { createActionTypes, createResponseDiff } from '@/core/resource/actions';
import { isValidString } from '@/core/strings';
import { apiAction, fetchApiAction } from '@/server/effects/apiCall';
import { createSagas } from '@/server/effects/createSagas';
import { writeSaga } from '@/server/effects/writeSaga';
import { NotFoundError } from '@/server/model/errors';
import { ROUTES } from '@/server/model/routes';
import { type ObjectEvent, objectEventPropType } from '@/vocabulary/objectEvents';
import type { ObjectEventChange } from '../model/objectEvents';
import {
  CHANGE_OBJECT_EVENT_SAGA,
  CHANGE_OBJECT_EVENTS_SAGA,
  type ChangeObjectEventAction,
  type ChangeObjectEventsAction,
  diffObjectEvents,
  FETCH_OBJECT_EVENT_BY_EVENT_ID_SAGA,
  OBJECT_EVENTS_RESOURCE_NAME,
  OBJECT_EVENTS_WRITES,
  type ObjectEventsWrite,
  receiveObjectEvent,
  refreshObjectEvents,
  requestObjectEventByEventId,
} from '../state/objectEvents';
import { requestObjectEventsCount } from '../state/objectEventsCount';
import { selectObjectEventsQuery } from '../state/objectEventsSmartFilter';

const { repeatReading, resourceSaga } = createSagas({
  resourceName: OBJECT_EVENTS_RESOURCE_NAME,
  route: ROUTES.OBJECT_EVENTS,
  query: selectObjectEventsQuery,
  schema: objectEventPropType,
});

/** The badges follow at once whatever the user does or sees. */
function* refreshCountSaga() {
  yield* put(requestObjectEventsCount());
}

/** Asks for one event, whichever events are listed, and gives it if the service does. */
export function* requestObjectEventByEventIdSaga({
  eventId,
}: ReturnType<typeof requestObjectEventByEventId>): SagaGenerator<ObjectEvent | undefined> {
  if (!isValidString(eventId)) return undefined;
  try {
    const request = apiAction.get(ROUTES.OBJECT_EVENTS, { routeSuffix: [eventId] });
    const { body } = yield* call(fetchApiAction, request);
    if (isEmpty(body)) throw new Error(`No event in the answer for ${eventId}`);
    const objectEvent = body as ObjectEvent;
    yield* put(receiveObjectEvent(eventId, objectEvent));
    yield* refreshCountSaga();
    return objectEvent;
  } catch (error) {
    logger.warn(error);
    if (error instanceof NotFoundError) yield* put(receiveObjectEvent(eventId, null));
    return undefined;
  }
}

/** Sends a change and takes over the events as they are now; tells whether the answer had any. */
function* postObjectEventSaga(
  routeSuffix: readonly string[],
  payload?: unknown,
): SagaGenerator<boolean> {
  const request = apiAction.post(ROUTES.OBJECT_EVENTS, { payload, routeSuffix });
  const { body } = yield* call(fetchApiAction, request);
  if (!isEmpty(body)) {
    yield* put(diffObjectEvents(createResponseDiff(OBJECT_EVENTS_RESOURCE_NAME, body)));
  }
  yield* repeatReading();
  yield* refreshCountSaga();
  return !isEmpty(body);
}

const EFFECTS = { acknowledge: 'acknowledged', resolve: 'resolved' } as const;

export function* changeObjectEventSaga({ change, eventId }: ChangeObjectEventAction) {
  yield* writeSaga<ObjectEventChange>({
    resourceName: OBJECT_EVENTS_RESOURCE_NAME,
    id: eventId,
    value: change,
    *send(value) {
      return (yield* postObjectEventSaga([eventId, value])) ? value : undefined;
    },
    *read(value) {
      const objectEvent = yield* requestObjectEventByEventIdSaga(
        requestObjectEventByEventId(eventId),
      );
      return objectEvent?.[EFFECTS[value]] ? value : undefined;
    },
  });
}

export function* changeObjectEventsSaga({ change, objectEvents }: ChangeObjectEventsAction) {
  if (objectEvents.length === 0) return;
  yield* writeSaga<ObjectEventsWrite>({
    resourceName: OBJECT_EVENTS_WRITES,
    id: 'all',
    value: { change, objectEvents },
    *send(value) {
      yield* postObjectEventSaga([value.change], value.objectEvents);
      return value;
    },
    *read() {
      yield* put(refreshObjectEvents());
      return undefined;
    },
  });
}

export function* objectEventsSaga() {
  const { actionTypeReceive } = createActionTypes({ resourceName: OBJECT_EVENTS_RESOURCE_NAME });
  yield* takeEvery(actionTypeReceive, refreshCountSaga);
  yield* takeEvery(FETCH_OBJECT_EVENT_BY_EVENT_ID_SAGA, requestObjectEventByEventIdSaga);
  yield* takeEvery(CHANGE_OBJECT_EVENT_SAGA, changeObjectEventSaga);
  yield* takeEvery(CHANGE_OBJECT_EVENTS_SAGA, changeObjectEventsSaga);
  yield* resourceSaga();
}
