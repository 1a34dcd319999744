import { getSecret, removeSecret, setSecret } from './secureStore';
import type { TokenRenewal } from './tokenRenewal';

const RENEWALS = 'tokenRenewals';
/** A tab that slept for a day finds its place again. */
const LONGEST_CHAIN = 300;

/** Waits until no other tab holds the lock; returns the way to let go of it. */
const acquireLock = () =>
  new Promise<() => void>((resolve) => {
    if (!navigator.locks) resolve(() => undefined);
    else void navigator.locks.request(RENEWALS, () => new Promise<void>((end) => resolve(end)));
  });

/**
 * Tabs share a session, but a refresh token serves once. So one tab renews at a time and leaves behind
 * which token followed which: a tab whose own was used up goes on with the newest.
 */
export async function beginTokenRenewal(ownToken: string): Promise<TokenRenewal> {
  const release = await acquireLock();
  const chain: string[] = JSON.parse((await getSecret(RENEWALS)) ?? '[]');
  const isKnown = chain.includes(ownToken);
  const token = (isKnown && chain.at(-1)) || ownToken;
  return {
    token,
    async end(renewed) {
      if (renewed) {
        const tokens = [...(isKnown ? chain : [ownToken]), renewed];
        await setSecret(RENEWALS, JSON.stringify(tokens.slice(-LONGEST_CHAIN)));
      }
      release();
    },
  };
}

export const forgetTokenRenewals = (): Promise<void> => removeSecret(RENEWALS);
