/*
 * Keeps the trace of the drive in progress up to date. Whenever trips that reach the present are
 * received, a trace is requested for their object, with the trips attached if they cover the last
 * seven days. The fetch finds the last trip, loads the track since its end and stores the moving
 * part, or reports an error.
 */
import { call, put, type SagaGenerator, select, takeEvery, takeLatest } from 'typed-redux-saga';
import { selectHasViewTripsControlFlag } from '@/account/state/permissions';
import { selectTrackingDataHidden } from '@/account/state/settings';
import type { ActionOf } from '@/core/defineAction';
import { logger } from '@/core/logger';
import type { RequestOptions } from '@/core/resource/actions';
import { getLast7Days } from '@/intl/model/intervals';
import { apiAction, fetchApiAction } from '@/server/effects/apiCall';
import { checkResponseBody } from '@/server/model/responseShape';
import type { Resource } from '@/server/state/defineResource';
import { getMovingPart } from '../model/currentTrace';
import { getTraceRequest } from '../model/tracks';
import { getLastTrip, includesPresent } from '../model/trips';
import { getTripsRequest, includesAllSince, parseTripsRequest } from '../model/tripsRequest';
import { errorCurrentTrace, receiveCurrentTrace, requestCurrentTrace } from '../state/currentTrace';
import { tracksResource } from '../state/tracks';
import { tripsResource } from '../state/trips';

/** Reads records without storing them, so that the resource keeps what its screen shows. */
function* fetchRecords<Item>(
  resource: Pick<Resource<Item>, 'live' | 'name' | 'route' | 'schema' | 'shape'>,
  { query }: RequestOptions,
): SagaGenerator<Item[]> {
  // takeLatest cancels a running fetch when a new request arrives. Cancelling runs the finally
  // block, which aborts the HTTP request; after a finished request the abort has no effect.
  const controller = new AbortController();
  try {
    const request = apiAction.get(resource.route, { query, signal: controller.signal });
    const { body } = yield* call(fetchApiAction, request);
    checkResponseBody(resource, body);
    // A body that is not a list counts as empty, and null entries are dropped.
    return Array.isArray(body) ? body.filter(Boolean) : [];
  } finally {
    controller.abort();
  }
}

function* fetchCurrentTrace(action: ActionOf<typeof requestCurrentTrace>) {
  const { objectId } = action;
  // Returns before any request is sent, and without a receive or error action.
  if (yield* select(selectTrackingDataHidden)) return;
  // Only the last trip says where the drive began; without it, a whole week would be drawn.
  if (!(yield* select(selectHasViewTripsControlFlag))) return;
  try {
    const { end, start } = getLast7Days();
    const trips =
      action.trips ??
      (yield* fetchRecords(tripsResource, getTripsRequest(objectId, { end, start })));
    const lastTrip = getLastTrip(trips);
    // Starts where the last trip ended, or seven days back if there is none.
    const request = getTraceRequest(objectId, { end, start: lastTrip?.endTime ?? start });
    const points = getMovingPart(yield* fetchRecords(tracksResource, request));
    const time = new Date().toISOString();
    yield* put(receiveCurrentTrace({ lastTrip, objectId, points, time, trips }));
  } catch (error) {
    logger.warn(error);
    yield* put(errorCurrentTrace());
  }
}

function* requestAfterTrips() {
  const { data, dataRequest } = yield* select(tripsResource.select);
  const { interval, objectId } = parseTripsRequest(dataRequest);
  if (!includesPresent(interval)) return;
  // An incomplete list could lack the last trip. Passing undefined instead makes fetchCurrentTrace
  // load the whole week itself.
  const isComplete = includesAllSince(dataRequest, getLast7Days().start);
  yield* put(requestCurrentTrace(objectId, isComplete ? Object.values(data) : undefined));
}

export function* currentTraceSaga() {
  // Only one fetch runs at a time, even for different objects: the latest request wins.
  yield* takeLatest(requestCurrentTrace.match, fetchCurrentTrace);
  yield* takeEvery(tripsResource.receive.match, requestAfterTrips);
}
