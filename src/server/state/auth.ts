import { defineAction } from '@/core/defineAction';
import { defineSlice } from '@/core/defineSlice';
import { STATE_FETCH_STATES } from '@/core/resource/resourceState';
import { type DataSlice, selectField, withData } from '@/core/sliceData';
import type { State, ValueOf } from '@/core/types';
import { formatError, isCustomError } from '../model/errors';
import { getLastLoginUser, type OAuthTokenDetails, type ServiceProperties } from '../model/tokens';

const { FETCHING, IDLE, REJECTED, RESOLVED } = STATE_FETCH_STATES;

export interface AuthData {
  readonly accessToken: string;
  readonly accessTokenExpirationDate: string;
  /** True from the service's refusal to renew the tokens until the next sign-in. */
  readonly isSessionExpired: boolean;
  /** The sign-in mode: the identity server, unless a developer switches to the legacy one. */
  readonly keycloak: boolean;
  readonly keycloakShortExpiration: boolean;
  /** Storage key of the user who signed in last, whose data is still cached. */
  readonly lastLoginUser: string;
  /** User and account as typed at the last attempt. */
  readonly loginFormUser: string;
  readonly refreshToken: string;
  readonly refreshTokenExpirationDate: string;
  readonly serviceProperties: Partial<ServiceProperties>;
}

export interface AuthState extends DataSlice<AuthData> {
  /** Why the last sign-in failed; empty if it did not. */
  readonly error: string;
  /** The HTTP status behind the error, if there was a response. */
  readonly errorStatus?: number;
  readonly fetchState: ValueOf<typeof STATE_FETCH_STATES>;
  /** True from the start of a sign-out until the tokens are gone. No token is refreshed meanwhile. */
  readonly isSigningOut: boolean;
}

const INITIAL_AUTH_STATE: AuthState = {
  data: {
    accessToken: '',
    accessTokenExpirationDate: '',
    isSessionExpired: false,
    keycloak: true,
    keycloakShortExpiration: false,
    lastLoginUser: '',
    loginFormUser: '',
    refreshToken: '',
    refreshTokenExpirationDate: '',
    serviceProperties: {
      accountId: '',
      accountname: '',
      accountuid: '',
      providerId: '',
      userId: '',
      username: '',
      useruid: '',
    },
  },
  error: '',
  fetchState: IDLE,
  isSigningOut: false,
};

export interface AuthCredentials {
  readonly accountName: string;
  readonly userName: string;
  readonly password: string;
  readonly isValid?: boolean;
}

export const requestAuthorization = defineAction(
  'auth/REQUEST_AUTH_SAGA',
  (credentials: AuthCredentials) => ({ credentials }),
);
export const refreshAuthorization = defineAction('auth/REFRESH_AUTH_SAGA');
/** Ends every token refresh, successful or not, so that waiting requests can continue. */
export const refreshAuthorizationEnded = defineAction('auth/REFRESH_AUTH_ENDED');
/** The service has refused to renew the tokens. */
export const expireSession = defineAction('auth/EXPIRE_SESSION');
export const revokeAuthorization = defineAction('auth/REVOKE_AUTH_SAGA');
export const resetAuthorization = defineAction('auth/RESET_AUTH_SAGA');
export const fetchAuthorization = defineAction('auth/FETCH_AUTH');
export const startIsFetching = defineAction('auth/START_IS_FETCHING');
export const stopIsFetching = defineAction('auth/STOP_IS_FETCHING');
export const startSigningOut = defineAction('auth/START_SIGNING_OUT');
export const receiveAuthToken = defineAction(
  'auth/RECEIVE_TOKEN_AUTH',
  (data: OAuthTokenDetails) => ({ data }),
);
export const invalidateToken = defineAction('auth/INVALIDATE_TOKEN');
export const errorDuringAuthorization = defineAction('auth/ERROR', (error: unknown) => ({ error }));
export const changeLoginFormUser = defineAction(
  'auth/CHANGE_LOGIN_FORM_USER',
  (loginFormUser: string) => ({ loginFormUser }),
);
export const changeLastLoginUser = defineAction(
  'auth/CHANGE_APP_LAST_LOGIN_USER',
  (lastLoginUser: string) => ({ lastLoginUser }),
);
/** Toggles when called without a value. */
export const changeKeycloak = defineAction('auth/CHANGE_KEYCLOAK', (keycloak?: boolean) => ({
  keycloak,
}));
/** Toggles when called without a value. */
export const changeKeycloakShortExpiration = defineAction(
  'auth/CHANGE_KEYCLOAK_SHORT_EXPIRATION',
  (keycloakShortExpiration?: boolean) => ({ keycloakShortExpiration }),
);

function signedOut({ data }: AuthState): AuthState {
  const { isSessionExpired, keycloak, keycloakShortExpiration, lastLoginUser, loginFormUser } =
    data;
  const kept = {
    isSessionExpired,
    keycloak,
    keycloakShortExpiration,
    lastLoginUser,
    loginFormUser,
  };
  return { ...INITIAL_AUTH_STATE, data: { ...INITIAL_AUTH_STATE.data, ...kept } };
}

export const authSlice = defineSlice<AuthState>({
  name: 'auth',
  initialState: INITIAL_AUTH_STATE,
  // The sign-in mode is cached too: one server's tokens are invalid at the other.
  cache: {
    scope: 'device',
    toStored: (auth) => ({ ...auth, fetchState: IDLE, isSigningOut: false }),
  },
  handlers: (on) => [
    on(fetchAuthorization, (auth) => ({ ...auth, error: '', fetchState: FETCHING })),
    on(startIsFetching, (auth) => ({ ...auth, error: '', fetchState: FETCHING })),
    on(stopIsFetching, (auth) => ({ ...auth, error: '', fetchState: IDLE })),
    on(startSigningOut, (auth) => ({ ...auth, isSigningOut: true })),
    on(receiveAuthToken, (auth, { data }) => ({
      ...withData(auth, { ...data, isSessionExpired: false }),
      error: '',
      fetchState: RESOLVED,
    })),
    on(expireSession, (auth) => withData(auth, { isSessionExpired: true })),
    on(invalidateToken, signedOut),
    on(errorDuringAuthorization, (auth, { error }) => ({
      ...signedOut(auth),
      error: formatError(error),
      errorStatus: isCustomError(error) ? error.responseStatus : undefined,
      fetchState: REJECTED,
    })),
    on(changeLoginFormUser, (auth, { loginFormUser }) => withData(auth, { loginFormUser })),
    on(changeLastLoginUser, (auth, { lastLoginUser }) => withData(auth, { lastLoginUser })),
    on(changeKeycloak, (auth, { keycloak = !auth.data.keycloak }) => withData(auth, { keycloak })),
    on(
      changeKeycloakShortExpiration,
      (auth, { keycloakShortExpiration = !auth.data.keycloakShortExpiration }) =>
        withData(auth, { keycloakShortExpiration }),
    ),
  ],
});

const selectAuth = authSlice.select;
export const selectAuthData = (state: State) => selectAuth(state).data;
/** A sign-in or a token refresh is in progress. */
export const selectAuthIsFetching = (state: State) => selectAuth(state).fetchState === FETCHING;
export const selectAuthIsSigningOut = (state: State) => selectAuth(state).isSigningOut;
export const selectAuthError = (state: State) => selectAuth(state).error;
export const selectAuthErrorStatus = (state: State) => selectAuth(state).errorStatus;
export const selectAuthAccessToken = selectField(authSlice, 'accessToken');
export const selectAuthRefreshToken = selectField(authSlice, 'refreshToken');
export const selectRefreshTokenExpirationDate = selectField(
  authSlice,
  'refreshTokenExpirationDate',
);
export const selectAuthServiceProperties = selectField(authSlice, 'serviceProperties');
export const selectAuthIsSessionExpired = selectField(authSlice, 'isSessionExpired');
export const selectAuthLastLoginUser = selectField(authSlice, 'lastLoginUser');
export const selectAuthLoginFormUser = selectField(authSlice, 'loginFormUser');
export const selectAuthKeycloak = selectField(authSlice, 'keycloak');
export const selectAuthKeycloakShortExpiration = selectField(authSlice, 'keycloakShortExpiration');

/** The storage key of the signed-in user's data; empty while nobody is signed in. */
export const selectUserStorageKey = (state: State): string =>
  getLastLoginUser(selectAuthServiceProperties(state));
