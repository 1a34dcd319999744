import { call, put, type SagaGenerator, select, takeEvery } from 'typed-redux-saga';
import { matchAny } from '@/core/defineAction';
import { logger } from '@/core/logger';
import { isRecord } from '@/core/records';
import { isValidString } from '@/core/strings';
import { ForbiddenError, NotFoundError, SessionEndedError } from '../model/errors';
import { checkResponseBody } from '../model/responseShape';
import type { ObjectResource } from '../state/createObjectResource';
import { type ApiCall, apiAction, fetchApiAction } from './apiCall';

// At module level, because the default saga and a feature's writes read the same objects.
let requestCount = 0;
/** The number of the request whose response is stored, by resource and object. */
const storedRequests = new Map<string, number>();

/** A 404 means that the service has nothing for the object. */
function* fetchBodySaga(apiCall: ApiCall): SagaGenerator<unknown> {
  try {
    return (yield* call(fetchApiAction, apiCall)).body;
  } catch (error) {
    if (error instanceof NotFoundError) return undefined;
    throw error;
  }
}

/** The sagas behind `createObjectResource`. Requests for different objects run concurrently. */
export function createObjectSagas<Data>(resource: ObjectResource<Data>) {
  const { name, route, getRequest } = resource;

  /** Returns the object's latest data, or `undefined` if there is none or the request failed. */
  function* readSaga(objectId: string): SagaGenerator<Data | undefined> {
    requestCount += 1;
    const requestNumber = requestCount;
    const key = `${name}/${objectId}`;
    /** A slow response or failure must not replace a newer response. */
    const isOutdated = () => requestNumber < (storedRequests.get(key) ?? 0);
    const controller = new AbortController();
    try {
      if (!isValidString(objectId)) throw new Error(`${name}: No valid objectId passed`);
      const request = { ...getRequest(objectId), signal: controller.signal };
      const body = yield* fetchBodySaga(apiAction.get(route, request));
      if (!isOutdated()) {
        checkResponseBody(resource, body);
        storedRequests.set(key, requestNumber);
        const data = Array.isArray(body) ? body.filter(isRecord) : body;
        yield* put(resource.receive(objectId, (data as Data | undefined) || null));
      }
      return yield* select(resource.createSelect(objectId));
    } catch (error) {
      logger.warn(error);
      if (!(error instanceof SessionEndedError) && !isOutdated()) {
        const failure = error instanceof ForbiddenError ? 'forbidden' : 'temporary';
        yield* put(resource.error(objectId, failure));
      }
      return undefined;
    } finally {
      controller.abort();
    }
  }

  function* objectResourceSaga() {
    yield* takeEvery(matchAny(resource.request, resource.schedule), ({ objectId }) =>
      readSaga(objectId),
    );
  }

  return { objectResourceSaga, readSaga };
}
