import { call, delay, put, type SagaGenerator, select, take } from 'typed-redux-saga';
import { logger } from '@/core/logger';
import type { RequestOptions } from '@/core/resource/actions';
import { selectAppNetworkIsConnected } from '@/core/state/app';
import { isValidString } from '@/core/strings';
import {
  isCustomError,
  isFinalRefusal,
  NotSentError,
  SessionEndedError,
  UnauthorizedError,
} from '../model/errors';
import { type HttpMethod, http, REQUEST_TIMEOUT, type ResponseData } from '../model/http';
import { getUrl, HTTP_RETRY_OPTIONS, type RouteName } from '../model/routes';
import { selectApiRoutes } from '../state/api';
import {
  refreshAuthorization,
  refreshAuthorizationEnded,
  selectAuthAccessToken,
  selectUserStorageKey,
} from '../state/auth';

export interface ApiCallOptions extends Omit<RequestOptions, 'question'> {
  readonly headers?: Readonly<Record<string, string>>;
  readonly payload?: unknown;
  readonly signal?: AbortSignal;
}

export interface ApiCall {
  readonly method: HttpMethod;
  readonly route: RouteName;
  readonly options: ApiCallOptions;
}

const createCall =
  (method: HttpMethod) =>
  (route: RouteName, options: ApiCallOptions = {}): ApiCall => ({ method, route, options });

/** Describes an authenticated call of the service; `fetchApiAction` makes it. */
export const apiAction = {
  get: createCall('get'),
  post: createCall('post'),
  put: createCall('put'),
  patch: createCall('patch'),
  delete: createCall('delete'),
};

/** One attempt, with the token and the routes in force. */
export function* fetchApiWithCredentials({
  method,
  route,
  options: { routeSuffix, query, ...httpOptions },
}: ApiCall): SagaGenerator<ResponseData> {
  const accessToken = yield* select(selectAuthAccessToken);
  if (!isValidString(accessToken)) {
    throw new NotSentError('Fetch: Access token not available, aborting fetch.');
  }
  if (!(yield* select(selectAppNetworkIsConnected))) {
    throw new NotSentError('Fetch: Could not start fetch because there is no network connection.');
  }
  const routes = yield* select(selectApiRoutes);
  const url = getUrl({ route, routes, routeSuffix, query });
  return yield* call(http[method], url, { ...httpOptions, accessToken });
}

/** Renews a refused token, or waits for a renewal under way; tells whether there is a new one. */
function* renewToken(refusedToken: string): SagaGenerator<boolean> {
  if ((yield* select(selectAuthAccessToken)) === refusedToken) {
    logger.log('Fetch: Access token expired, starting auth refresh.');
    yield* put(refreshAuthorization());
    yield* take(refreshAuthorizationEnded.match);
  }
  const accessToken = yield* select(selectAuthAccessToken);
  return isValidString(accessToken) && accessToken !== refusedToken;
}

function* checkUser(user: string): SagaGenerator<void> {
  if ((yield* select(selectUserStorageKey)) !== user) throw new SessionEndedError();
}

/**
 * A read is repeated unless the service refused it for good. A write is repeated only when it surely
 * was not processed: one whose answer was lost may have done its work.
 */
function mayBeRepeated(method: HttpMethod, error: unknown): boolean {
  if (error instanceof NotSentError || error instanceof UnauthorizedError) return true;
  return method === 'get' && !(isCustomError(error) && isFinalRefusal(error.responseStatus));
}

/**
 * Makes a call of the service, with retries; fails with the last attempt's error. It belongs to the
 * user who is signed in now: no other one sends it again or gets its answer.
 */
export function* fetchApiAction(apiCall: ApiCall): SagaGenerator<ResponseData> {
  const { delayInMilliseconds, maxTries } = HTTP_RETRY_OPTIONS;
  const start = Date.now();
  const user = yield* select(selectUserStorageKey);
  let isRenewed = false;
  for (let attempt = 1; ; attempt += 1) {
    const accessToken = yield* select(selectAuthAccessToken);
    try {
      const response = yield* fetchApiWithCredentials(apiCall);
      yield* checkUser(user);
      return response;
    } catch (error) {
      yield* checkUser(user);
      if (error instanceof UnauthorizedError && !isRenewed) {
        isRenewed = yield* renewToken(accessToken);
        if (isRenewed) continue;
      }
      const isLate = Date.now() - start >= REQUEST_TIMEOUT;
      if (attempt >= maxTries || isLate || !mayBeRepeated(apiCall.method, error)) throw error;
      yield* delay(delayInMilliseconds);
    }
  }
}
