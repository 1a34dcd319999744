import { logger } from '@/core/logger';
import { isEmpty } from '@/core/records';
import { withTimeout } from '@/core/withTimeout';
import { WriteQueue } from '@/core/writeQueue';
import { keyValueStoreAdapter } from './keyValueStore';
import { objectDatabaseAdapter } from './objectDatabase';
import { STORAGE_TIMEOUT, type StorageAdapter, type StoredRecord } from './storageAdapter';

export const COMMON_STORAGE_KEY = 'store';

/** The account's cached records. Sign-out removes this key and those below it ("KEY/..."). */
export const getAccountStorageKey = (userKey: string): string => `${userKey}#rest-data`;

/** Stores whole records by key in the first adapter that the device supports. */
export class Storage {
  private choice: Promise<StorageAdapter | undefined> | undefined;
  private readonly writes = new WriteQueue();
  private readonly unreadable = new Set<string>();

  constructor(
    private readonly adapters: readonly StorageAdapter[] = [
      objectDatabaseAdapter,
      keyValueStoreAdapter,
    ],
  ) {}

  async getItem(key: string): Promise<StoredRecord | undefined> {
    await this.writes.settled(key);
    const adapter = await this.getAdapter();
    logger.log(`Storage: Read data with key "${key}"`);
    try {
      const record = await adapter?.getItem(key);
      this.unreadable.delete(key);
      return record;
    } catch (cause) {
      if (!(cause instanceof SyntaxError)) this.unreadable.add(key);
      // A run without the database may have left the record in the key-value store.
      const record =
        adapter === objectDatabaseAdapter
          ? await readOrNothing(keyValueStoreAdapter, key)
          : undefined;
      if (record) return record;
      throw new Error(`Storage: Cannot read "${key}"`, { cause });
    }
  }

  /** Whether the last read of the key failed, although its record may be intact. */
  isUnreadable(key: string): boolean {
    return this.unreadable.has(key);
  }

  /** Whether the preferred adapter is unavailable, which hides the records stored in it. */
  async isUsingFallback(): Promise<boolean> {
    return (await this.getAdapter()) !== this.adapters[0];
  }

  /** Does nothing for an unreadable key: the caller would overwrite its record with defaults. */
  async setItem(key: string, record: StoredRecord = {}): Promise<void> {
    if (this.isUnreadable(key)) return;
    return this.writes.write(key, async () => {
      const adapter = await this.getAdapter();
      logger.log(`Storage: Saved data with key "${key}"`);
      await adapter?.setItem(key, record);
    });
  }

  removeItem(key: string): Promise<void> {
    return this.writes.write(key, async () => {
      const adapter = await this.getAdapter();
      logger.log(`Storage: Deleted data for key "${key}"`);
      // A run without the database may have left a copy there.
      if (adapter === objectDatabaseAdapter) {
        await keyValueStoreAdapter.removeItem(key).catch(() => undefined);
      }
      await adapter?.removeItem(key);
      this.unreadable.delete(key);
    });
  }

  private async getAdapter(): Promise<StorageAdapter | undefined> {
    this.choice ??= this.createAdapter();
    const adapter = await this.choice;
    if (!adapter) this.choice = undefined;
    return adapter;
  }

  private async createAdapter(): Promise<StorageAdapter | undefined> {
    for (const adapter of this.adapters) {
      try {
        if (await withTimeout(adapter.isSupported(), STORAGE_TIMEOUT)) {
          logger.log(`Storage: Using the ${adapter.name}`);
          return adapter;
        }
      } catch (error) {
        logger.warn(`Storage: The ${adapter.name} is unavailable`, error);
      }
    }
    logger.warn('Storage: No adapter available!');
    return undefined;
  }
}

const readOrNothing = (adapter: StorageAdapter, key: string) =>
  adapter.getItem(key).catch(() => undefined);

export const storage = new Storage();

/** `undefined` if nothing is stored or the read failed; `storage.isUnreadable` distinguishes the two. */
export async function loadState(key = COMMON_STORAGE_KEY): Promise<StoredRecord | undefined> {
  try {
    const record = await storage.getItem(key);
    return isEmpty(record) ? undefined : record;
  } catch (error) {
    // A corrupt record stays corrupt, but any other failure may be temporary.
    if (error instanceof Error && error.cause instanceof SyntaxError) await removeState(key);
    logger.warn('Storage: Loading failed', error);
    return undefined;
  }
}

export async function saveState(record: StoredRecord, key = COMMON_STORAGE_KEY): Promise<void> {
  try {
    await storage.setItem(key, record);
  } catch (error) {
    logger.warn('Storage: Saving failed', error);
  }
}

export async function removeState(key = COMMON_STORAGE_KEY): Promise<void> {
  try {
    await storage.removeItem(key);
  } catch (error) {
    logger.warn('Storage: Deleting failed', error);
  }
}
