/** IndexedDB in particular can hang instead of failing to open. */
export const STORAGE_TIMEOUT = 5000;

/** The value stored under one key: slices by name. Slices are immutable. */
export type StoredRecord = Readonly<Record<string, unknown>>;

/** Whether removing the record `owner` removes this one too: "a" owns "a/b". */
export const isOwnedBy = (owner: string, key: string): boolean =>
  key === owner || key.startsWith(`${owner}/`);

/** A storage back end for whole records by key. */
export interface StorageAdapter {
  readonly name: string;
  /** May also reject with the reason why it is unavailable. */
  isSupported(): Promise<boolean>;
  /** Rejects with a `SyntaxError` if the stored record is corrupt. */
  getItem(key: string): Promise<StoredRecord | undefined>;
  setItem(key: string, record: StoredRecord): Promise<void>;
  /** Also removes the records that this one owns. */
  removeItem(key: string): Promise<void>;
}
