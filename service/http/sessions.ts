/*
 * Issues and checks the access and refresh tokens that stand for a signed-in user. Signing in
 * creates a session object, and both of its tokens map to that object in memory. Refreshing trades
 * the refresh token for a new pair on the same session, and signing out removes the session's
 * tokens. Validity depends on these maps and not on the token's contents, so a restart signs
 * everyone out.
 */
import { loginOf, type User, users } from '../accounts.ts';
import { DAY, SECOND } from '../core/clock.ts';

/**
 * Both lifetimes are in seconds, while the rest of this module works in milliseconds.
 */
export interface TokenResponse {
  access_token: string;
  expires_in: number;
  refresh_token: string;
  refresh_expires_in: number;
  token_type: 'Bearer';
}

/** Refresh tokens are single-use: reusing one is rejected. */
export interface Sessions {
  signIn(user: User): TokenResponse;
  refresh(refreshToken: string): TokenResponse | undefined;
  /**
   * Tells whether the refresh token was known.
   */
  signOut(refreshToken: string): boolean;
  userOf(accessToken: string): User | undefined;
  /** Milliseconds until the access token expires. */
  remaining(accessToken: string): number;
  expireAccessTokens(): void;
}

/**
 * Compared by identity: signing out finds the access tokens that point to the same object, so it
 * must be passed on and not copied.
 */
interface Session {
  user: User;
}

const REFRESH_LIFETIME = 30 * DAY;
const encode = (part: object): string => Buffer.from(JSON.stringify(part)).toString('base64url');

/**
 * Makes each token unique. Two tokens issued to one user within the same second would otherwise be
 * the same string and share a map entry.
 */
let issued = 0;

/** An unsigned JWT. The app only reads its claims. */
const token = (lifetime: number, claims: object): string => {
  const now = Math.floor(Date.now() / SECOND);
  issued += 1;
  // Rounded up to whole seconds, so a lifetime of 1500 ms gives an expiry 2 seconds after the
  // issue time. The given claims are merged in afterwards.
  const payload = { iat: now, exp: now + Math.ceil(lifetime / SECOND), jti: `${now}-${issued}` };
  return `${encode({ alg: 'none', typ: 'JWT' })}.${encode({ ...payload, ...claims })}.unsigned`;
};

function serviceProperties(user: User) {
  // The position of the first user with this account name, counted from 1. Users of one account
  // thus share an id: accounts A, A, B give 1, 1, 3.
  const accountId = String(1 + users.findIndex((other) => other.accountName === user.accountName));
  return {
    accountId,
    accountname: user.accountName,
    accountuid: `account-${accountId}`,
    providerId: '1',
    userId: user.userId,
    username: user.userName,
    useruid: `user-${user.userId}`,
  };
}

export function createSessions(accessLifetime: number): Sessions {
  const accessTokens = new Map<string, { session: Session; expires: number }>();
  const refreshTokens = new Map<string, Session>();

  const issue = (session: Session): TokenResponse => {
    const { user } = session;
    const access = token(accessLifetime, {
      sub: loginOf(user),
      services: [{ serviceProperties: serviceProperties(user) }],
    });
    const refresh = token(REFRESH_LIFETIME, { sub: loginOf(user), typ: 'Refresh' });
    // This time in milliseconds decides the expiry, not the rounded claim in the token.
    accessTokens.set(access, { session, expires: Date.now() + accessLifetime });
    refreshTokens.set(refresh, session);
    return {
      access_token: access,
      expires_in: accessLifetime / SECOND,
      refresh_token: refresh,
      refresh_expires_in: REFRESH_LIFETIME / SECOND,
      token_type: 'Bearer',
    };
  };

  // An unknown token counts as expired at time 0 and so yields 0, never a negative number.
  const remaining = (accessToken: string): number =>
    Math.max(0, (accessTokens.get(accessToken)?.expires ?? 0) - Date.now());

  return {
    signIn: (user) => issue({ user }),
    refresh(refreshToken) {
      const session = refreshTokens.get(refreshToken);
      // Removed before the new pair is issued, which makes it single-use. Access tokens from
      // earlier pairs stay valid until they expire.
      refreshTokens.delete(refreshToken);
      return session && issue(session);
    },
    signOut(refreshToken) {
      const session = refreshTokens.get(refreshToken);
      // Covers access tokens from earlier refreshes too. For an unknown refresh token the session
      // is undefined, which matches no entry, so nothing is removed.
      for (const [access, entry] of accessTokens) {
        if (entry.session === session) accessTokens.delete(access);
      }
      return refreshTokens.delete(refreshToken);
    },
    userOf: (accessToken) =>
      remaining(accessToken) > 0 ? accessTokens.get(accessToken)?.session.user : undefined,
    remaining,
    // Refresh tokens are kept, so clients can recover without signing in again.
    expireAccessTokens: () => accessTokens.clear(),
  };
}
