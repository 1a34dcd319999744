import { createStore, del, get, set, update } from 'idb-keyval';
import { logger } from '@/core/logger';
import { withTimeout } from '@/core/withTimeout';
import { WriteQueue } from '@/core/writeQueue';
import { STORAGE_TIMEOUT } from './storageAdapter';

interface Encrypted {
  iv: Uint8Array<ArrayBuffer>;
  text: ArrayBuffer;
}

const keys = createStore('secure-store-key', 'keys');
const secrets = createStore('secure-store', 'secrets');
const writes = new WriteQueue();

/** Fallback for browsers without Web Crypto (plain HTTP) or without working storage. */
const memory = new Map<string, string>();

/** The key is not extractable, so a dump of the store does not reveal the secrets. */
async function getKey(): Promise<CryptoKey> {
  const existing = await get<CryptoKey>('key', keys);
  if (existing) return existing;
  const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  // Another tab may have been faster.
  let key = fresh;
  await update<CryptoKey>(
    'key',
    (other) => {
      key = other ?? fresh;
      return key;
    },
    keys,
  );
  return key;
}

async function encrypt(secret: string): Promise<Encrypted> {
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const text = new TextEncoder().encode(secret);
  return { iv, text: await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await getKey(), text) };
}

async function decrypt({ iv, text }: Encrypted): Promise<string> {
  return new TextDecoder().decode(
    await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, await getKey(), text),
  );
}

/** Keys may hold letters, digits, ".", "-" and "_". A failed read rejects; a failed write is logged. */
export async function getSecret(key: string): Promise<string | undefined> {
  await writes.settled(key);
  if (memory.has(key)) return memory.get(key);
  const read = get<Encrypted>(key, secrets).then((encrypted) => encrypted && decrypt(encrypted));
  return withTimeout(read, STORAGE_TIMEOUT);
}

export function setSecret(key: string, secret: string): Promise<void> {
  return writes.write(key, async () => {
    try {
      const write = encrypt(secret).then((encrypted) => set(key, encrypted, secrets));
      await withTimeout(write, STORAGE_TIMEOUT);
      memory.delete(key);
    } catch (error) {
      memory.set(key, secret);
      logger.warn('Secure store: The secret is kept for this run only', error);
    }
  });
}

export function removeSecret(key: string): Promise<void> {
  return writes.write(key, async () => {
    memory.delete(key);
    try {
      await withTimeout(del(key, secrets), STORAGE_TIMEOUT);
    } catch (error) {
      logger.warn('Secure store: Deleting failed', error);
    }
  });
}
