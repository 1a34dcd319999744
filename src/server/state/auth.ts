import { createSelector } from 'reselect';
import {
  filterActionsForReducerByStartsWith,
  isValidAction,
  type SliceReducer,
} from '@/core/reducers';
import { type ResourceState, STATE_FETCH_STATES } from '@/core/resource/resourceState';
import {
  createSelectorForResource,
  createSelectorForResourceData,
} from '@/core/resource/selectors';
import type { State } from '@/core/types';
import { formatError } from '../model/errors';
import { INITIAL_KEYCLOAK } from '../model/routes';
import { getLastLoginUser, type OAuthTokenDetails, type ServiceProperties } from '../model/tokens';

/** Who is signed in, with his tokens, and how the last attempt went. */
export const AUTH_RESOURCE_NAME = 'auth';

export interface AuthData {
  readonly accessToken: string;
  readonly accessTokenExpirationDate: string;
  /** The sign-in mode: the identity server, or else the legacy authorisation server. */
  readonly keycloak: boolean;
  readonly keycloakShortExpiration: boolean;
  /** Key of the user who signed in last; his data lies on the device. */
  readonly lastLoginUser: string;
  /** User and account as typed at the last attempt. */
  readonly loginFormUser: string;
  readonly refreshToken: string;
  readonly refreshTokenExpirationDate: string;
  readonly serviceProperties: Partial<ServiceProperties>;
}

export interface AuthState extends ResourceState<AuthData> {
  /** The failed attempt in one line; empty when there is none. */
  readonly error: string;
  /** The HTTP status behind the error, if the service answered at all. */
  readonly errorStatus?: number;
  /** From the wish to sign out until the tokens are gone: no token is renewed meanwhile. */
  readonly isSigningOut: boolean;
}

export const INITIAL_AUTH_STATE: AuthState = {
  data: {
    accessToken: '',
    accessTokenExpirationDate: '',
    keycloak: INITIAL_KEYCLOAK,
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
  etag: null,
  fetchState: STATE_FETCH_STATES.IDLE,
  isInitialState: true,
  isSigningOut: false,
  lastFetched: null,
  lastModified: null,
};

export const REQUEST_AUTH_SAGA = 'auth/REQUEST_AUTH_SAGA';
export const REFRESH_AUTH_SAGA = 'auth/REFRESH_AUTH_SAGA';
export const REVOKE_AUTH_SAGA = 'auth/REVOKE_AUTH_SAGA';
export const RESET_AUTH_SAGA = 'auth/RESET_AUTH_SAGA';
export const FETCH_AUTH = 'auth/FETCH_AUTH';
export const START_IS_FETCHING = 'auth/START_IS_FETCHING';
export const STOP_IS_FETCHING = 'auth/STOP_IS_FETCHING';
/** A refresh has come to its end, whatever the outcome: those who waited for it go on. */
export const REFRESH_AUTH_ENDED = 'auth/REFRESH_AUTH_ENDED';
export const START_SIGNING_OUT = 'auth/START_SIGNING_OUT';
export const RECEIVE_TOKEN_AUTH = 'auth/RECEIVE_TOKEN_AUTH';
export const INVALIDATE_TOKEN = 'auth/INVALIDATE_TOKEN';
export const ERROR_AUTH = 'auth/ERROR';
export const CHANGE_LOGIN_FORM_USER = 'auth/CHANGE_LOGIN_FORM_USER';
export const CHANGE_LAST_LOGIN_USER = 'auth/CHANGE_APP_LAST_LOGIN_USER';
export const CHANGE_KEYCLOAK = 'auth/CHANGE_KEYCLOAK';
export const CHANGE_KEYCLOAK_SHORT_EXPIRATION = 'auth/CHANGE_KEYCLOAK_SHORT_EXPIRATION';

export interface AuthCredentials {
  readonly accountName: string;
  readonly userName: string;
  readonly password: string;
  readonly isValid?: boolean;
}

const now = () => ({ lastModified: Date.now() });

export const changeKeycloak = (keycloak?: boolean) => ({
  type: CHANGE_KEYCLOAK,
  keycloak,
  ...now(),
});
export const changeKeycloakShortExpiration = (keycloakShortExpiration?: boolean) => ({
  type: CHANGE_KEYCLOAK_SHORT_EXPIRATION,
  keycloakShortExpiration,
  ...now(),
});
export const changeLastLoginUser = (lastLoginUser: string) => ({
  type: CHANGE_LAST_LOGIN_USER,
  lastLoginUser,
  ...now(),
});
export const changeLoginFormUser = (loginFormUser: string) => ({
  type: CHANGE_LOGIN_FORM_USER,
  loginFormUser,
  ...now(),
});
export const errorDuringAuthorization = (error: unknown) => ({ type: ERROR_AUTH, error });
export const fetchAuthorization = () => ({ type: FETCH_AUTH });
export const invalidateToken = () => ({ type: INVALIDATE_TOKEN });
export const receiveAuthToken = (data: OAuthTokenDetails) => ({ type: RECEIVE_TOKEN_AUTH, data });
export const refreshAuthorization = () => ({ type: REFRESH_AUTH_SAGA });
export const refreshAuthorizationEnded = () => ({ type: REFRESH_AUTH_ENDED });
export const requestAuthorization = (credentials: AuthCredentials) => ({
  type: REQUEST_AUTH_SAGA,
  credentials,
});
export const resetAuthorization = () => ({ type: RESET_AUTH_SAGA });
export const revokeAuthorization = () => ({ type: REVOKE_AUTH_SAGA });
export const startIsFetching = () => ({ type: START_IS_FETCHING });
export const stopIsFetching = () => ({ type: STOP_IS_FETCHING });
export const startSigningOut = () => ({ type: START_SIGNING_OUT });

const { FETCHING, IDLE, REJECTED, RESOLVED } = STATE_FETCH_STATES;

function signedOut({ data }: AuthState): AuthState {
  const { keycloak, keycloakShortExpiration, lastLoginUser, loginFormUser } = data;
  const kept = { keycloak, keycloakShortExpiration, lastLoginUser, loginFormUser };
  return { ...INITIAL_AUTH_STATE, data: { ...INITIAL_AUTH_STATE.data, ...kept } };
}

const withData = (state: AuthState, data: Partial<AuthData>, lastModified: unknown): AuthState => ({
  ...state,
  data: { ...state.data, ...data },
  isInitialState: false,
  lastModified: lastModified as number,
});

const toggled = (value: unknown, current: boolean): boolean =>
  typeof value === 'boolean' ? value : !current;

export const handleAuth: SliceReducer<AuthState> = (state = INITIAL_AUTH_STATE, action) => {
  if (!isValidAction(action)) return state;
  const { lastModified } = action;
  switch (action.type) {
    case FETCH_AUTH:
    case START_IS_FETCHING:
      return { ...state, error: '', fetchState: FETCHING };
    case STOP_IS_FETCHING:
      return { ...state, error: '', fetchState: IDLE };
    case START_SIGNING_OUT:
      return { ...state, isSigningOut: true };
    case RECEIVE_TOKEN_AUTH:
      return {
        ...state,
        data: { ...state.data, ...(action.data as OAuthTokenDetails) },
        error: '',
        fetchState: RESOLVED,
      };
    case INVALIDATE_TOKEN:
      return signedOut(state);
    case ERROR_AUTH:
      return {
        // The sign-in mode stays as it is, like the routes that were built for it.
        ...signedOut(state),
        error: formatError(action.error),
        errorStatus: (action.error as { responseStatus?: number } | undefined)?.responseStatus,
        fetchState: REJECTED,
      };
    case CHANGE_LOGIN_FORM_USER:
      return withData(state, { loginFormUser: action.loginFormUser as string }, lastModified);
    case CHANGE_LAST_LOGIN_USER:
      return withData(state, { lastLoginUser: action.lastLoginUser as string }, lastModified);
    case CHANGE_KEYCLOAK: {
      const keycloak = toggled(action.keycloak, state.data.keycloak);
      return withData(state, { keycloak }, lastModified);
    }
    case CHANGE_KEYCLOAK_SHORT_EXPIRATION: {
      const keycloakShortExpiration = toggled(
        action.keycloakShortExpiration,
        state.data.keycloakShortExpiration,
      );
      return withData(state, { keycloakShortExpiration }, lastModified);
    }
    default:
      return state;
  }
};

export const authReducer = {
  [AUTH_RESOURCE_NAME]: filterActionsForReducerByStartsWith(handleAuth, AUTH_RESOURCE_NAME),
};

const selectField = <Key extends keyof AuthData>(key: Key) =>
  createSelectorForResourceData(AUTH_RESOURCE_NAME, INITIAL_AUTH_STATE, key);

export const selectAuth = createSelectorForResource(AUTH_RESOURCE_NAME, INITIAL_AUTH_STATE);
export const selectAuthData = createSelectorForResourceData(AUTH_RESOURCE_NAME, INITIAL_AUTH_STATE);
/** A sign-in, a refresh or a sign-out is under way. */
export const selectAuthIsFetching = (state: State) => selectAuth(state).fetchState === FETCHING;
export const selectAuthIsSigningOut = (state: State) => selectAuth(state).isSigningOut;
export const selectAuthError = (state: State) => selectAuth(state).error;
export const selectAuthErrorStatus = (state: State) => selectAuth(state).errorStatus;
export const selectAuthAccessToken = selectField('accessToken');
export const selectAuthRefreshToken = selectField('refreshToken');
export const selectRefreshTokenExpirationDate = selectField('refreshTokenExpirationDate');
export const selectAuthServiceProperties = selectField('serviceProperties');
export const selectAuthLastLoginUser = selectField('lastLoginUser');
export const selectAuthLoginFormUser = selectField('loginFormUser');
export const selectAuthKeycloak = selectField('keycloak');
export const selectAuthKeycloakShortExpiration = selectField('keycloakShortExpiration');

/** The key of the signed-in user's data on the device; empty while nobody is signed in. */
export const selectUserStorageKey = (state: State): string =>
  getLastLoginUser(selectAuthServiceProperties(state));

/**
 * The slice as it is kept over a restart and a sign-out. The sign-in mode belongs to it: tokens of
 * one server are worth nothing at the other.
 */
export const selectAuthCache = createSelector([selectAuth], (auth) => ({
  ...auth,
  fetchState: IDLE,
  isSigningOut: false,
}));
