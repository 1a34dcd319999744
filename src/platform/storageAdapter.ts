/** What is kept under one key: slices by name. A slice is never changed, only replaced. */
export type StoredRecord = Readonly<Record<string, unknown>>;

/** A place on the device that keeps whole records by key. */
export interface StorageAdapter {
  readonly name: string;
  /** Whether it can be used on this device; a refusal may also be an error that says why. */
  isSupported(): Promise<boolean>;
  /** A record that was kept but cannot be understood any more is a `SyntaxError`. */
  getItem(key: string): Promise<StoredRecord | undefined>;
  setItem(key: string, record: StoredRecord): Promise<void>;
  removeItem(key: string): Promise<void>;
}
