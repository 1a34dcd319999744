import {
  all,
  call,
  delay,
  put,
  race,
  type SagaGenerator,
  select,
  spawn,
  take,
  takeEvery,
  takeLatest,
  takeLeading,
} from 'typed-redux-saga';
import { buildSettings } from '@/core/buildSettings';
import { convertToFormData, convertToFormUrlEncoded } from '@/core/encoders';
import { logger } from '@/core/logger';
import { isEmpty } from '@/core/records';
import {
  resetAppState,
  saveCommonState,
  saveUserState,
  selectAppNetworkIsConnected,
  stopPollSchedule,
} from '@/core/state/app';
import { isValidString, straightenQuotes } from '@/core/strings';
import { isIos } from '@/platform/device';
import { beginTokenRenewal, endTokenRenewals } from '@/platform/tokenRenewal';
import { isCustomError, NetworkError } from '../model/errors';
import { FETCH_HEADER_CONTENT_TYPES, FETCH_HEADERS } from '../model/fetchConstants';
import { type HttpOptions, http } from '../model/http';
import { REQUEST_TIMEOUT } from '../model/requestTimeout';
import { HTTP_RETRY_OPTIONS } from '../model/routes';
import {
  getLastLoginUser,
  getOAuthTokenDetails,
  OAUTH_CLIENT_ID,
  type OAuthTokenDetails,
  type OAuthTokenResponse,
  shouldRevokeAuthorization,
} from '../model/tokens';
import { selectApiRouteRevoke, selectApiRouteToken } from '../state/api';
import {
  type AuthData,
  changeLastLoginUser,
  changeLoginFormUser,
  errorDuringAuthorization,
  expireSession,
  fetchAuthorization,
  invalidateToken,
  receiveAuthToken,
  refreshAuthorization,
  refreshAuthorizationEnded,
  requestAuthorization,
  resetAuthorization,
  revokeAuthorization,
  selectAuthData,
  selectAuthIsSigningOut,
  selectAuthKeycloak,
  selectAuthLastLoginUser,
  selectAuthServiceProperties,
  startIsFetching,
  startSigningOut,
  stopIsFetching,
} from '../state/auth';

const FORM_HEADERS = {
  [FETCH_HEADERS.CONTENT_TYPE]: FETCH_HEADER_CONTENT_TYPES.APPLICATION_FORM_URLENCODED,
};

/** The identity server takes a URL-encoded form, the legacy server a multipart one with a secret. */
function createTokenForm(keycloak: boolean, fields: Record<string, string>): HttpOptions {
  return keycloak
    ? {
        headers: FORM_HEADERS,
        payload: convertToFormUrlEncoded({ client_id: OAUTH_CLIENT_ID, ...fields }),
      }
    : {
        payload: convertToFormData({
          client_id: OAUTH_CLIENT_ID,
          client_secret: buildSettings.clientSecret,
          ...fields,
        }),
      };
}

function* fetchTokens(options: HttpOptions): SagaGenerator<OAuthTokenDetails> {
  const url = yield* select(selectApiRouteToken);
  const { body } = yield* call(http.post, url, { ...options, expectsJson: true });
  const { keycloak, keycloakShortExpiration } = yield* select(selectAuthData);
  return getOAuthTokenDetails(body as OAuthTokenResponse, keycloak, keycloakShortExpiration);
}

function* changeLastLoginUserSaga() {
  const userKey = getLastLoginUser(yield* select(selectAuthServiceProperties));
  if (isValidString(userKey) && userKey !== (yield* select(selectAuthLastLoginUser))) {
    yield* put(changeLastLoginUser(userKey));
  }
}

function* requestAuthorizationSaga({ credentials }: ReturnType<typeof requestAuthorization>) {
  try {
    if (isEmpty(credentials)) throw new Error('Auth: No credentials available');
    const typed = `${credentials.userName}@${credentials.accountName}`;
    // The iPhone's keyboard types ’ for '.
    const username = isIos() ? straightenQuotes(typed) : typed;
    yield* put(changeLoginFormUser(username));
    yield* put(fetchAuthorization());
    const form = createTokenForm(yield* select(selectAuthKeycloak), {
      grant_type: 'password',
      password: credentials.password,
      username,
    });
    yield* put(receiveAuthToken(yield* fetchTokens(form)));
    yield* changeLastLoginUserSaga();
  } catch (error) {
    logger.warn(error);
    yield* put(errorDuringAuthorization(error));
  }
}

/**
 * Retries only network errors, and starts no attempt after REQUEST_TIMEOUT: on Android, the HTTP
 * client's own timeout is a network error, too.
 */
function* fetchTokensWithRetry(options: HttpOptions): SagaGenerator<OAuthTokenDetails> {
  const { delayInMilliseconds, maxTries } = HTTP_RETRY_OPTIONS;
  const lastStart = Date.now() + REQUEST_TIMEOUT;
  for (let attempt = 1; ; attempt += 1) {
    try {
      return yield* fetchTokens(options);
    } catch (error) {
      const isTooLate = Date.now() + delayInMilliseconds > lastStart;
      if (!(error instanceof NetworkError) || attempt >= maxTries || isTooLate) throw error;
      yield* delay(delayInMilliseconds);
    }
  }
}

function* renewTokens({
  accessToken,
  keycloak,
  refreshToken,
}: Pick<AuthData, 'accessToken' | 'keycloak' | 'refreshToken'>): SagaGenerator<OAuthTokenDetails> {
  // The lock must be released even if the user signs out while it is being acquired.
  const pendingRenewal = beginTokenRenewal(refreshToken);
  let tokens: OAuthTokenDetails | undefined;
  try {
    const renewal = yield* call(() => pendingRenewal);
    const form = createTokenForm(keycloak, {
      grant_type: 'refresh_token',
      refresh_token: renewal.token,
    });
    tokens = yield* fetchTokensWithRetry({ ...form, accessToken });
    return tokens;
  } finally {
    yield* call(async () => (await pendingRenewal).end(tokens?.refreshToken));
  }
}

/**
 * All requests share one refresh (`takeLeading`), which always ends in `refreshAuthorizationEnded`.
 * Sign-out cancels it, so a late response can neither restore the tokens nor sign out the next user.
 */
function* refreshAuthorizationSaga() {
  try {
    const { accessToken, keycloak, refreshToken } = yield* select(selectAuthData);
    if (yield* select(selectAuthIsSigningOut)) return;
    if (!(yield* select(selectAppNetworkIsConnected))) {
      logger.warn('Auth: Refresh cancelled due to network connection.');
      return;
    }
    if (!isValidString(accessToken)) {
      logger.warn('Auth: Refresh cancelled due to missing accessToken.');
      return;
    }
    yield* put(startIsFetching());
    const { tokens } = yield* race({
      tokens: call(renewTokens, { accessToken, keycloak, refreshToken }),
      end: take(startSigningOut.match),
    });
    if (tokens) {
      yield* put(receiveAuthToken(tokens));
    }
  } catch (error) {
    yield* put(stopIsFetching());
    if (isCustomError(error) && shouldRevokeAuthorization(error.responseStatus)) {
      logger.warn('Auth: Revoke auth due to server response: ', error.responseStatus);
      yield* put(expireSession());
      // Dispatched, not called: sign-out must not run inside a refresh that requests are waiting for.
      yield* put(revokeAuthorization());
    } else {
      logger.warn('Auth: Error occurred during refresh', error);
    }
  } finally {
    yield* put(refreshAuthorizationEnded());
  }
}

function* resetAuthorizationSaga() {
  yield* put(invalidateToken());
  yield* put(stopPollSchedule());
}

function* revokeTokens(
  url: string,
  keycloak: boolean,
  accessToken: string,
  latestToken: Promise<string>,
) {
  try {
    const refreshToken = yield* call(() => latestToken);
    if (keycloak) {
      yield* call(http.post, url, createTokenForm(keycloak, { refresh_token: refreshToken }));
    } else {
      yield* call(http.post, `${url}?token=${encodeURIComponent(refreshToken)}`, {
        accessToken,
        headers: FORM_HEADERS,
      });
    }
  } catch (error) {
    logger.warn('Auth: Error occurred during logout.', error);
  }
}

/** A feature's part in signing out. It can call the API, but without token refresh or retries. */
export type SignOutStep = () => Generator;

const SIGN_OUT_STEP_TIMEOUT = 5000;

function* runSignOutStep(step: SignOutStep) {
  try {
    const { timeout } = yield* race({ done: call(step), timeout: delay(SIGN_OUT_STEP_TIMEOUT) });
    if (timeout) logger.warn(`Auth: Sign-out step ${step.name} timed out`);
  } catch (error) {
    logger.warn(`Auth: Sign-out step ${step.name} failed`, error);
  }
}

/** Always signs out on the device, whatever becomes of the steps and the revocation. */
function* revokeAuthorizationSaga(steps: readonly SignOutStep[]) {
  yield* put(startSigningOut());
  const url = yield* select(selectApiRouteRevoke);
  const { accessToken, keycloak, refreshToken } = yield* select(selectAuthData);
  const latestToken = endTokenRenewals(refreshToken);
  yield* put(saveUserState());
  yield* all(steps.map((step) => call(runSignOutStep, step)));
  yield* resetAuthorizationSaga();
  yield* put(resetAppState());
  yield* put(saveCommonState());
  // Detached, so that a slow revocation does not delay the next sign-out.
  if (isValidString(accessToken)) {
    yield* spawn(revokeTokens, url, keycloak, accessToken, latestToken);
  }
}

export function* authResourceSaga(signOutSteps: readonly SignOutStep[] = []) {
  yield* takeLatest(requestAuthorization.match, requestAuthorizationSaga);
  yield* takeLeading(refreshAuthorization.match, refreshAuthorizationSaga);
  yield* takeLeading(revokeAuthorization.match, () => revokeAuthorizationSaga(signOutSteps));
  yield* takeEvery(resetAuthorization.match, resetAuthorizationSaga);
}
