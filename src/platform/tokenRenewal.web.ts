import { getSecret, removeSecret, setSecret } from './secureStore';
import type { TokenRenewal } from './tokenRenewal';

const RENEWALS = 'tokenRenewals';
/** Long enough for a tab that slept for a day to find its token. */
const MAX_CHAIN_LENGTH = 300;

/** Waits until no other tab holds the lock; resolves to a release function. */
const acquireLock = () =>
  new Promise<() => void>((resolve) => {
    if (!navigator.locks) resolve(() => undefined);
    else void navigator.locks.request(RENEWALS, () => new Promise<void>((end) => resolve(end)));
  });

/**
 * Tabs share a session, but a refresh token is single-use. Tabs therefore refresh one at a time and
 * record the chain of tokens, so that a tab whose token has been used continues with the latest.
 */
export async function beginTokenRenewal(ownToken: string): Promise<TokenRenewal> {
  const release = await acquireLock();
  const chain: string[] = JSON.parse((await getSecret(RENEWALS).catch(() => undefined)) ?? '[]');
  const isKnown = chain.includes(ownToken);
  const token = (isKnown && chain.at(-1)) || ownToken;
  return {
    token,
    async end(renewed) {
      if (renewed) {
        const tokens = [...(isKnown ? chain : [ownToken]), renewed];
        await setSecret(RENEWALS, JSON.stringify(tokens.slice(-MAX_CHAIN_LENGTH)));
      }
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
