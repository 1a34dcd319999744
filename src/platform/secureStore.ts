import * as SecureStore from 'expo-secure-store';
import { logger } from '@/core/logger';
import { WriteQueue } from '@/core/writeQueue';

// Readable while the phone is locked: a push message may wake the app then.
const OPTIONS = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** Some devices refuse a longer value, and an access token can be longer. */
const LONGEST_VALUE = 2000;

const writes = new WriteQueue();

/** Where the parts of a secret lie. It is written last, so that a torn write changes nothing. */
interface Parts {
  edition: number;
  count: number;
}

const getPartKeys = (key: string, { edition, count }: Parts): string[] =>
  Array.from({ length: count }, (_, index) => `${key}.${edition}.${index}`);

async function readParts(key: string): Promise<Parts | undefined> {
  const [edition, count] = (await SecureStore.getItemAsync(key, OPTIONS))?.split('.') ?? [];
  return count === undefined ? undefined : { edition: Number(edition), count: Number(count) };
}

async function removeParts(key: string, parts: Parts | undefined): Promise<void> {
  const keys = parts ? getPartKeys(key, parts) : [];
  await Promise.all(keys.map((part) => SecureStore.deleteItemAsync(part, OPTIONS)));
}

async function read(key: string): Promise<string | undefined> {
  const parts = await readParts(key);
  if (!parts) return undefined;
  const texts = await Promise.all(
    getPartKeys(key, parts).map((part) => SecureStore.getItemAsync(part, OPTIONS)),
  );
  return texts.includes(null) ? undefined : texts.join('');
}

async function write(key: string, secret: string): Promise<void> {
  const before = await readParts(key);
  const texts = secret.match(new RegExp(`[^]{1,${LONGEST_VALUE}}`, 'g')) ?? [];
  const parts = { edition: before?.edition === 0 ? 1 : 0, count: texts.length };
  const keys = getPartKeys(key, parts);
  await Promise.all(
    texts.map((text, index) => SecureStore.setItemAsync(keys[index] ?? key, text, OPTIONS)),
  );
  await SecureStore.setItemAsync(key, `${parts.edition}.${parts.count}`, OPTIONS);
  await removeParts(key, before);
}

async function remove(key: string): Promise<void> {
  const before = await readParts(key);
  await SecureStore.deleteItemAsync(key, OPTIONS);
  await removeParts(key, before);
}

const logFailure = (error: unknown) => {
  logger.warn('Secure store: The device refused', error);
  return undefined;
};

/** Keys may hold letters, digits, ".", "-" and "_". None of these calls ever rejects. */
export async function getSecret(key: string): Promise<string | undefined> {
  await writes.settled(key);
  return read(key).catch(logFailure);
}

export const setSecret = (key: string, secret: string): Promise<void> =>
  writes.write(key, () => write(key, secret).catch(logFailure));

export const removeSecret = (key: string): Promise<void> =>
  writes.write(key, () => remove(key).catch(logFailure));
