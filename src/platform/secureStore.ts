import * as SecureStore from 'expo-secure-store';
import { logger } from '@/core/logger';
import { WriteQueue } from '@/core/writeQueue';

// Readable while the phone is locked: a push notification may wake the app.
const OPTIONS = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** Some devices reject longer values, and access tokens can exceed this. */
const MAX_VALUE_LENGTH = 2000;

const writes = new WriteQueue();

/**
 * What the last successful writes stored. Every change of screen saves the session, and Android
 * would encrypt it on the thread that also starts HTTP requests.
 */
const written = new Map<string, string>();

/** The index of a secret's parts. It is written last, so an interrupted write keeps the old secret. */
interface Parts {
  generation: number;
  count: number;
}

const getPartKeys = (key: string, { generation, count }: Parts): string[] =>
  Array.from({ length: count }, (_, index) => `${key}.${generation}.${index}`);

async function readParts(key: string): Promise<Parts | undefined> {
  const [generation, count] = (await SecureStore.getItemAsync(key, OPTIONS))?.split('.') ?? [];
  return count === undefined ? undefined : { generation: Number(generation), count: Number(count) };
}

async function removeParts(key: string, parts: Parts | undefined): Promise<void> {
  const keys = parts ? getPartKeys(key, parts) : [];
  await Promise.all(keys.map((part) => SecureStore.deleteItemAsync(part, OPTIONS)));
}

async function read(key: string): Promise<string | undefined> {
  const parts = await readParts(key);
  if (!parts) return undefined;
  const chunks = await Promise.all(
    getPartKeys(key, parts).map((part) => SecureStore.getItemAsync(part, OPTIONS)),
  );
  return chunks.includes(null) ? undefined : chunks.join('');
}

async function write(key: string, secret: string): Promise<void> {
  if (written.get(key) === secret) return;
  written.delete(key);
  const before = await readParts(key);
  const chunks = secret.match(new RegExp(`[^]{1,${MAX_VALUE_LENGTH}}`, 'g')) ?? [];
  const parts = { generation: before?.generation === 0 ? 1 : 0, count: chunks.length };
  const keys = getPartKeys(key, parts);
  await Promise.all(
    chunks.map((chunk, index) => SecureStore.setItemAsync(keys[index] ?? key, chunk, OPTIONS)),
  );
  await SecureStore.setItemAsync(key, `${parts.generation}.${parts.count}`, OPTIONS);
  await removeParts(key, before);
  written.set(key, secret);
}

async function remove(key: string): Promise<void> {
  written.delete(key);
  const before = await readParts(key);
  await SecureStore.deleteItemAsync(key, OPTIONS);
  await removeParts(key, before);
}

const logFailure = (error: unknown) => logger.warn('Secure store: Writing failed', error);

/** Keys may hold letters, digits, ".", "-" and "_". A failed read rejects; a failed write is logged. */
export async function getSecret(key: string): Promise<string | undefined> {
  await writes.settled(key);
  return read(key);
}

export const setSecret = (key: string, secret: string): Promise<void> =>
  writes.write(key, () => write(key, secret).catch(logFailure));

export const removeSecret = (key: string): Promise<void> =>
  writes.write(key, () => remove(key).catch(logFailure));
