import type { StorageAdapter, StoredRecord } from './storageAdapter';

/** A table of JSON texts: each slice of each key is one or more parts. */
export interface SliceTable {
  open(): Promise<void>;
  /** Hands over the parts of all slices as they come. */
  read(key: string, take: (slice: string, json: string) => void): Promise<void>;
  /** Writes the changed slices and drops all that are not named, as a whole or not at all. */
  write(key: string, changed: ReadonlyMap<string, string[]>, names: string[]): Promise<void>;
  remove(key: string): Promise<void>;
}

type Fields = Record<string, unknown>;

/** Some 90 KB of vehicles: browsers put longer values into files of their own, which read slower. */
const LARGEST_PART = 120;

const isPlain = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

const pause = () => new Promise<void>((resolve) => setTimeout(resolve, 0));

/**
 * Cuts the large maps of a slice, such as a fleet by id. The first part is the slice with the
 * beginning of each map, every other part a further piece of one of them.
 */
function cut(slice: unknown): unknown[] {
  if (!isPlain(slice)) return [slice];
  const first: Fields = { ...slice };
  const parts: Fields[] = [first];
  for (const [name, field] of Object.entries(slice)) {
    const entries = isPlain(field) ? Object.entries(field) : [];
    if (entries.length <= LARGEST_PART) continue;
    first[name] = Object.fromEntries(entries.slice(0, LARGEST_PART));
    for (let start = LARGEST_PART; start < entries.length; start += LARGEST_PART) {
      parts.push({ [name]: Object.fromEntries(entries.slice(start, start + LARGEST_PART)) });
    }
  }
  return parts;
}

/** The texts of a slice. A large one would drop frames if it were written in one go. */
async function toTexts(slice: unknown): Promise<string[]> {
  const texts: string[] = [];
  for (const part of cut(slice)) {
    if (texts.length > 0) await pause();
    texts.push(JSON.stringify(part));
  }
  return texts;
}

function join(slice: unknown, part: unknown): unknown {
  if (!isPlain(slice) || !isPlain(part)) return part;
  for (const [name, field] of Object.entries(part)) Object.assign(slice[name] ?? {}, field);
  return slice;
}

/**
 * Keeps a record slice by slice. A change of one setting must not write ten thousand vehicles
 * again, so only those slices are written that are not the ones last read or written. Large slices
 * lie there in parts: one is understood while the device still reads the next.
 */
export class ObjectDatabaseAdapter implements StorageAdapter {
  readonly name = 'ObjectDatabaseAdapter';
  private readonly kept = new Map<string, StoredRecord>();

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
    this.kept.set(key, record);
    return record;
  }

  async setItem(key: string, record: StoredRecord): Promise<void> {
    const kept = this.kept.get(key);
    const slices = Object.entries(record).filter(([, slice]) => slice !== undefined);
    const changed = new Map<string, string[]>();
    for (const [name, slice] of slices) {
      if (kept?.[name] !== slice) changed.set(name, await toTexts(slice));
    }
    // Until the write is done nobody knows what the table holds.
    this.kept.delete(key);
    await this.table.write(
      key,
      changed,
      slices.map(([name]) => name),
    );
    this.kept.set(key, record);
  }

  async removeItem(key: string): Promise<void> {
    this.kept.delete(key);
    await this.table.remove(key);
  }
}
