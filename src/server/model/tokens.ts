import { decodeClaims } from '@/core/jsonWebToken';
import { isNumber } from '@/core/numbers';
import { combineStrings, isString, isValidString } from '@/core/strings';
import { ForbiddenError, isFinalRefusal } from './errors';

export const OAUTH_CLIENT_ID = 'mxcunycz_ejcacktt';

/** The lifetime of the identity server's refresh tokens, from the time of issue. */
const OFFLINE_SESSION_IDLE_MINUTES = 43_200;
const OFFLINE_SESSION_IDLE_SHORT_MINUTES = 5;

const MINUTE = 60_000;

/** The user and account that an access token belongs to. */
export interface ServiceProperties {
  readonly accountId: string;
  readonly accountname: string;
  readonly accountuid: string;
  readonly providerId: string;
  readonly userId: string;
  readonly username: string;
  readonly useruid: string;
}

export interface OAuthTokenResponse {
  readonly access_token: string;
  readonly expires_in: number;
  readonly refresh_token: string;
}

export interface OAuthTokenDetails {
  readonly accessToken: string;
  readonly accessTokenExpirationDate: string;
  readonly refreshToken: string;
  readonly refreshTokenExpirationDate: string;
  readonly serviceProperties: Partial<ServiceProperties>;
}

type Claims = ReturnType<typeof decodeClaims>;

const toTime = (milliseconds: number): string =>
  isNumber(milliseconds) ? new Date(milliseconds).toISOString() : '';

/** The legacy server's tokens carry an expiry time, the identity server's only a time of issue. */
export function getRefreshTokenExpirationDate(
  { exp, iat }: Claims,
  keycloak = true,
  keycloakShortExpiration = false,
): string {
  if (!keycloak) return isNumber(exp) ? toTime(exp * 1000) : '';
  const minutes = keycloakShortExpiration
    ? OFFLINE_SESSION_IDLE_SHORT_MINUTES
    : OFFLINE_SESSION_IDLE_MINUTES;
  return isNumber(iat) ? toTime(iat * 1000 + minutes * MINUTE) : '';
}

function extractServiceProperties({ services }: Claims): Partial<ServiceProperties> {
  const list = isString(services) ? JSON.parse(services) : services;
  return list?.[0]?.serviceProperties ?? {};
}

/** Throws if the response holds no usable tokens. */
export function getOAuthTokenDetails(
  response: OAuthTokenResponse,
  keycloak: boolean,
  keycloakShortExpiration: boolean,
): OAuthTokenDetails {
  const serviceProperties = extractServiceProperties(decodeClaims(response.access_token));
  // Without a user there is no storage key, and the app would wait for their data forever.
  if (!getLastLoginUser(serviceProperties)) {
    throw new ForbiddenError({
      responseBody: { error_description: 'This user has no access to the service' },
    });
  }
  return {
    accessToken: response.access_token,
    accessTokenExpirationDate: toTime(Date.now() + response.expires_in * 1000),
    refreshToken: response.refresh_token,
    refreshTokenExpirationDate: getRefreshTokenExpirationDate(
      decodeClaims(response.refresh_token),
      keycloak,
      keycloakShortExpiration,
    ),
    serviceProperties,
  };
}

/** Whether the token has expired, or will within a minute. */
export function isAccessTokenExpired(data: { accessTokenExpirationDate?: string }): boolean {
  const date = data.accessTokenExpirationDate;
  return !isValidString(date) || Date.now() > Date.parse(date) - MINUTE;
}

/** A permanently rejected refresh ends the session; a server error does not. */
export const shouldRevokeAuthorization = isFinalRefusal;

/** The key under which the user's data is persisted. */
export const getLastLoginUser = ({
  username,
  accountname,
}: Partial<ServiceProperties> = {}): string => combineStrings([username, accountname], '@');

/** The storage key of the user that an access token belongs to; empty if it names none. */
export function getTokenUser(accessToken: string): string {
  try {
    return getLastLoginUser(extractServiceProperties(decodeClaims(accessToken)));
  } catch {
    return '';
  }
}
