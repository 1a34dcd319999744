import { call, delay, put, type SagaGenerator, select, take } from 'typed-redux-saga';
import { logger } from '@/core/logger';
import type { RequestOptions } from '@/core/resource/actions';
import { selectAppNetworkIsConnected } from '@/core/state/app';
import { isValidString } from '@/core/strings';
import {
  isCustomError,
  isFinalRefusal,
  NotSentError,
  ResponseBodyError,
  SessionEndedError,
  UnauthorizedError,
} from '../model/errors';
import { type HttpMethod, http, type ResponseData } from '../model/http';
import { REQUEST_TIMEOUT } from '../model/requestTimeout';
import { getUrl, HTTP_RETRY_OPTIONS, type RouteName } from '../model/routes';
import { selectApiRoutes } from '../state/api';
import {
  refreshAuthorization,
  refreshAuthorizationEnded,
  selectAuthAccessToken,
  selectAuthIsSigningOut,
  selectUserStorageKey,
} from '../state/auth';

export interface ApiCallOptions extends Omit<RequestOptions, 'requestKey'> {
  /** Set this on a write whose response is read; see `HttpOptions`. */
  readonly expectsJson?: boolean;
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

/** Describes an authenticated request, which `fetchApiAction` sends. */
export const apiAction = {
  get: createCall('get'),
  post: createCall('post'),
  put: createCall('put'),
  patch: createCall('patch'),
  delete: createCall('delete'),
};

/** One attempt, with the current token and routes. */
function* fetchApiWithCredentials({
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

/** Starts a token refresh or joins the running one. Returns whether there is a new token. */
function* renewToken(rejectedToken: string): SagaGenerator<boolean> {
  if ((yield* select(selectAuthAccessToken)) === rejectedToken) {
    logger.log('Fetch: Access token expired, starting auth refresh.');
    yield* put(refreshAuthorization());
    yield* take(refreshAuthorizationEnded.match);
  }
  const accessToken = yield* select(selectAuthAccessToken);
  return isValidString(accessToken) && accessToken !== rejectedToken;
}

function* checkUser(user: string): SagaGenerator<void> {
  if ((yield* select(selectUserStorageKey)) !== user) throw new SessionEndedError();
}

/**
 * A read is retried unless the error is permanent. A write is retried only if it was certainly not
 * processed: one whose response was lost may have taken effect.
 */
function canRetry(method: HttpMethod, error: unknown): boolean {
  if (error instanceof NotSentError || error instanceof UnauthorizedError) return true;
  return method === 'get' && !(isCustomError(error) && isFinalRefusal(error.responseStatus));
}

/**
 * Sends a request, with retries, and throws the last attempt's error. The request is tied to the
 * current user: once they sign out it is not retried and its response is dropped.
 */
export function* fetchApiAction(apiCall: ApiCall): SagaGenerator<ResponseData> {
  const { delayInMilliseconds, maxTries } = HTTP_RETRY_OPTIONS;
  let start = Date.now();
  const user = yield* select(selectUserStorageKey);
  let isRenewed = false;
  for (let attempt = 1; ; attempt += 1) {
    yield* checkUser(user);
    const accessToken = yield* select(selectAuthAccessToken);
    try {
      const response = yield* fetchApiWithCredentials(apiCall);
      yield* checkUser(user);
      return response;
    } catch (error) {
      yield* checkUser(user);
      // Sign-out may be waiting for this request, so it gets no token refresh and no retry.
      if (yield* select(selectAuthIsSigningOut)) {
        throw new SessionEndedError(String(error), { cause: error });
      }
      if (error instanceof UnauthorizedError && !isRenewed) {
        isRenewed = yield* renewToken(accessToken);
        if (isRenewed) continue;
      }
      // However long the download took before it broke off, the server did respond.
      if (error instanceof ResponseBodyError) start = Date.now();
      const hasTimedOut = Date.now() - start >= REQUEST_TIMEOUT;
      if (attempt >= maxTries || hasTimedOut || !canRetry(apiCall.method, error)) throw error;
      yield* delay(delayInMilliseconds);
    }
  }
}
