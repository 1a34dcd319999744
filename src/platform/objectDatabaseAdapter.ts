import { isOwnedBy, type StorageAdapter, type StoredRecord } from './storageAdapter';

/** A table of JSON strings. Each slice of each key is stored in one or more parts. */
export interface SliceTable {
  open(): Promise<void>;
  /** Calls `onPart` for each part as it is read. */
  read(key: string, onPart: (slice: string, json: string) => void): Promise<void>;
  /** Atomically writes the changed slices and deletes those not listed in `names`. */
  write(key: string, changed: ReadonlyMap<string, string[]>, names: string[]): Promise<void>;
  /** Also removes the keys that this one owns. */
  remove(key: string): Promise<void>;
}

type Fields = Record<string, unknown>;

/** About 45 KB of vehicles. Chromium stores values over 64 KB as blobs, which are slower to read. */
const MAX_PART_ENTRIES = 60;

const isPlain = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

const pause = () => new Promise<void>((resolve) => setTimeout(resolve, 0));

/**
 * Splits a slice's large maps, such as the fleet by id. The first part is the slice with those maps
 * empty; every later part holds some entries of one map. It yields between parts, because a large
 * slice in one task would drop frames.
 */
async function serialize(slice: unknown): Promise<string[]> {
  if (!isPlain(slice)) return [JSON.stringify(slice)];
  const first: Fields = { ...slice };
  const parts: string[] = [];
  for (const [name, field] of Object.entries(slice)) {
    if (!isPlain(field)) continue;
    const keys = Object.keys(field);
    if (keys.length <= MAX_PART_ENTRIES) continue;
    first[name] = {};
    for (let start = 0; start < keys.length; start += MAX_PART_ENTRIES) {
      await pause();
      const entries = keys.slice(start, start + MAX_PART_ENTRIES).map((key) => [key, field[key]]);
      parts.push(JSON.stringify({ [name]: Object.fromEntries(entries) }));
    }
  }
  return [JSON.stringify(first), ...parts];
}

function join(slice: unknown, part: unknown): unknown {
  if (!isPlain(slice) || !isPlain(part)) return part;
  for (const [name, field] of Object.entries(part)) Object.assign(slice[name] ?? {}, field);
  return slice;
}

/**
 * Stores a record slice by slice and writes only the slices that changed since the last read or
 * write, so that changing one setting does not rewrite ten thousand vehicles. Large slices are
 * stored in parts, so that one can be parsed while the next is being read.
 */
export class ObjectDatabaseAdapter implements StorageAdapter {
  readonly name = 'ObjectDatabaseAdapter';
  private readonly stored = new Map<string, StoredRecord>();

  constructor(private readonly table: SliceTable) {}

  async isSupported(): Promise<boolean> {
    await this.table.open();
    return true;
  }

  async getItem(key: string): Promise<StoredRecord | undefined> {
    const record: Fields = {};
    await this.table.read(key, (slice, json) => {
      record[slice] = join(record[slice], JSON.parse(json));
    });
    if (Object.keys(record).length === 0) return undefined;
    this.stored.set(key, record);
    return record;
  }

  async setItem(key: string, record: StoredRecord): Promise<void> {
    const stored = this.stored.get(key);
    const slices = Object.entries(record).filter(([, slice]) => slice !== undefined);
    const changed = new Map<string, string[]>();
    for (const [name, slice] of slices) {
      if (stored?.[name] !== slice) changed.set(name, await serialize(slice));
    }
    // The table's contents are unknown until the write succeeds.
    this.stored.delete(key);
    await this.table.write(
      key,
      changed,
      slices.map(([name]) => name),
    );
    this.stored.set(key, record);
  }

  async removeItem(key: string): Promise<void> {
    for (const each of this.stored.keys()) if (isOwnedBy(key, each)) this.stored.delete(each);
    await this.table.remove(key);
  }
}
