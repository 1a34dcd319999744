import {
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
import { convertToFormData, convertToFormUrlEncoded } from '@/core/encoders';
import { logger } from '@/core/logger';
import { isEmpty } from '@/core/records';
import { settings } from '@/core/settings';
import {
  resetAppState,
  saveCommonState,
  saveUserState,
  selectAppNetworkIsConnected,
  stopPollSchedule,
} from '@/core/state/app';
import { isValidString } from '@/core/strings';
import { beginTokenRenewal } from '@/platform/tokenRenewal';
import { refreshPush, stopPush } from '@/sync/state/liveChannel';
import { isCustomError, NetworkError } from '../model/errors';
import { FETCH_HEADER_CONTENT_TYPES, FETCH_HEADERS } from '../model/fetchConstants';
import { type HttpOptions, http } from '../model/http';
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

/** A token request in the form of the sign-in mode: URL-encoded, or multipart with the client's secret. */
function createTokenForm(keycloak: boolean, fields: Record<string, string>): HttpOptions {
  return keycloak
    ? {
        headers: FORM_HEADERS,
        payload: convertToFormUrlEncoded({ client_id: OAUTH_CLIENT_ID, ...fields }),
      }
    : {
        payload: convertToFormData({
          client_id: OAUTH_CLIENT_ID,
          client_secret: settings.clientSecret,
          ...fields,
        }),
      };
}

function* fetchTokens(options: HttpOptions): SagaGenerator<OAuthTokenDetails> {
  const url = yield* select(selectApiRouteToken);
  const { body } = yield* call(http.post, url, options);
  const { keycloak, keycloakShortExpiration } = yield* select(selectAuthData);
  return getOAuthTokenDetails(body as OAuthTokenResponse, keycloak, keycloakShortExpiration);
}

export function* changeLastLoginUserSaga() {
  const userKey = getLastLoginUser(yield* select(selectAuthServiceProperties));
  if (isValidString(userKey) && userKey !== (yield* select(selectAuthLastLoginUser))) {
    yield* put(changeLastLoginUser(userKey));
  }
}

export function* requestAuthorizationSaga({
  credentials,
}: ReturnType<typeof requestAuthorization>) {
  try {
    if (isEmpty(credentials)) throw new Error('Auth: No credentials available');
    const username = `${credentials.userName}@${credentials.accountName}`;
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

/** Only a request that met no answer is repeated: a refusal will not change. */
function* fetchTokensWithRetry(options: HttpOptions): SagaGenerator<OAuthTokenDetails> {
  const { delayInMilliseconds, maxTries } = HTTP_RETRY_OPTIONS;
  for (let attempt = 1; ; attempt += 1) {
    try {
      return yield* fetchTokens(options);
    } catch (error) {
      if (!(error instanceof NetworkError) || attempt >= maxTries) throw error;
      yield* delay(delayInMilliseconds);
    }
  }
}

function* renewTokens({
  accessToken,
  keycloak,
  refreshToken,
}: Pick<AuthData, 'accessToken' | 'keycloak' | 'refreshToken'>): SagaGenerator<OAuthTokenDetails> {
  // Ended in any case, also when the user signs out before it has begun.
  const beginning = beginTokenRenewal(refreshToken);
  let tokens: OAuthTokenDetails | undefined;
  try {
    const renewal = yield* call(() => beginning);
    const form = createTokenForm(keycloak, {
      grant_type: 'refresh_token',
      refresh_token: renewal.token,
    });
    tokens = yield* fetchTokensWithRetry({ ...form, accessToken });
    return tokens;
  } finally {
    yield* call(async () => (await beginning).end(tokens?.refreshToken));
  }
}

/**
 * Renews the tokens. All who need it share one run: `takeLeading` ignores further wishes while it
 * goes on, and each run ends in `REFRESH_AUTH_ENDED`, whatever its outcome. It ends with the session:
 * an answer that comes later must neither bring the tokens back nor sign out the next user.
 */
export function* refreshAuthorizationSaga() {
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
      yield* put(refreshPush());
    }
  } catch (error) {
    yield* put(stopIsFetching());
    if (isCustomError(error) && shouldRevokeAuthorization(error.responseStatus)) {
      logger.warn('Auth: Revoke auth due to server response: ', error.responseStatus);
      yield* revokeAuthorizationSaga();
    } else {
      logger.warn('Auth: Error occurred during refresh', error);
    }
  } finally {
    yield* put(refreshAuthorizationEnded());
  }
}

export function* resetAuthorizationSaga() {
  yield* put(invalidateToken());
  yield* put(stopPush());
  yield* put(stopPollSchedule());
}

/** Tells the service that the tokens are no longer needed. */
function* revokeTokens(url: string, keycloak: boolean, accessToken: string, refreshToken: string) {
  try {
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

/** Signs out: what is the user's leaves the store, whatever the service answers. */
export function* revokeAuthorizationSaga() {
  yield* put(startSigningOut());
  const url = yield* select(selectApiRouteRevoke);
  const { accessToken, keycloak, refreshToken } = yield* select(selectAuthData);
  yield* put(saveUserState());
  yield* resetAuthorizationSaga();
  yield* put(resetAppState());
  yield* put(saveCommonState());
  // The next user need not wait for the service to take note.
  if (isValidString(accessToken)) {
    yield* spawn(revokeTokens, url, keycloak, accessToken, refreshToken);
  }
}

export function* authResourceSaga() {
  yield* takeLatest(requestAuthorization.match, requestAuthorizationSaga);
  yield* takeLeading(refreshAuthorization.match, refreshAuthorizationSaga);
  yield* takeLeading(revokeAuthorization.match, revokeAuthorizationSaga);
  yield* takeEvery(resetAuthorization.match, resetAuthorizationSaga);
}
