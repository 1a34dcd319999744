import { getSecret, removeSecret, setSecret } from './secureStore';
import { getSessionId } from './sharedSession.web';
import type { TokenRenewal } from './tokenRenewal';

const RENEWALS = 'tokenRenewals';

/** Waits until no other tab holds the lock; resolves to a release function. */
const acquireLock = () =>
  new Promise<() => void>((resolve) => {
    if (!navigator.locks) resolve(() => undefined);
    else void navigator.locks.request(RENEWALS, () => new Promise<void>((end) => resolve(end)));
  });

/**
 * Tabs share a session, but a refresh token is single-use. Tabs therefore refresh one at a time and
 * store the latest token with the session's id. A tab of that session ignores its own token, which
 * may have been used.
 */
export async function beginTokenRenewal(ownToken: string): Promise<TokenRenewal> {
  // Read before waiting, because a sign-out in this tab goes on meanwhile and changes it.
  const sessionId = getSessionId();
  const release = await acquireLock();
  const stored = await getSecret(RENEWALS).catch(() => undefined);
  const [latestSessionId, latestToken] = JSON.parse(stored ?? '[]');
  return {
    token: latestSessionId === sessionId ? latestToken : ownToken,
    async end(renewed) {
      if (renewed) await setSecret(RENEWALS, JSON.stringify([sessionId, renewed]));
      release();
    },
  };
}

/** Waits for a refresh in another tab, because only the latest token can be revoked. */
export async function endTokenRenewals(ownToken: string): Promise<string> {
  const { end, token } = await beginTokenRenewal(ownToken);
  await removeSecret(RENEWALS);
  await end();
  return token;
}
