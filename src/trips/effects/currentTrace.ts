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
import { getTripsRequest, parseTripsRequest } from '../model/tripsRequest';
import { receiveCurrentTrace, requestCurrentTrace } from '../state/currentTrace';
import { tracksResource } from '../state/tracks';
import { tripsResource } from '../state/trips';

/** Reads records without storing them, so that the resource keeps what its screen shows. */
function* fetchRecords<Item>(
  resource: Pick<Resource<Item>, 'live' | 'name' | 'route' | 'schema' | 'shape'>,
  { query }: RequestOptions,
): SagaGenerator<Item[]> {
  const controller = new AbortController();
  try {
    const request = apiAction.get(resource.route, { query, signal: controller.signal });
    const { body } = yield* call(fetchApiAction, request);
    checkResponseBody(resource, body);
    return Array.isArray(body) ? body.filter(Boolean) : [];
  } finally {
    controller.abort();
  }
}

function* fetchLastTrip(objectId: string) {
  return getLastTrip(yield* fetchRecords(tripsResource, getTripsRequest(objectId, getLast7Days())));
}

function* fetchCurrentTrace(action: ActionOf<typeof requestCurrentTrace>) {
  const { objectId } = action;
  if (yield* select(selectTrackingDataHidden)) return;
  // Only the last trip says where the drive began; without it, a whole week would be drawn.
  if (!(yield* select(selectHasViewTripsControlFlag))) return;
  try {
    const lastTrip = action.lastTrip ?? (yield* fetchLastTrip(objectId));
    const { end, start } = getLast7Days();
    const request = getTraceRequest(objectId, { end, start: lastTrip?.endTime ?? start });
    const points = getMovingPart(yield* fetchRecords(tracksResource, request));
    yield* put(receiveCurrentTrace({ lastTrip, objectId, points, time: new Date().toISOString() }));
  } catch (error) {
    logger.warn(error);
  }
}

function* requestAfterTrips() {
  const { data, dataRequest } = yield* select(tripsResource.select);
  const { interval, objectId, tripModes } = parseTripsRequest(dataRequest);
  if (!includesPresent(interval)) return;
  // A list of some modes only may lack the last trip.
  const lastTrip = tripModes.length === 0 ? getLastTrip(Object.values(data)) : undefined;
  yield* put(requestCurrentTrace(objectId, lastTrip));
}

export function* currentTraceSaga() {
  yield* takeLatest(requestCurrentTrace.match, fetchCurrentTrace);
  yield* takeEvery(tripsResource.receive.match, requestAfterTrips);
}
