import { changeTime } from './clock.ts';

export type Row = Record<string, unknown>;

/** A live channel update: a whole new record, the changed fields, or `null` for a removal. */
export interface Change {
  resource: string;
  id: string;
  whole?: Row;
  fields?: Row | null;
}

/** One resource's records and their modification times. */
export interface Collection {
  /** The time of the latest change to any record, including removals. */
  changedAt(): number;
  timeOf(id: string): number;
  all(): Iterable<Row>;
  get(id: string): Row | undefined;
  /** Inserts the record, or replaces the one with the same key. */
  put(row: Row): Row;
  /** Merges fields into a record. Does nothing if the record does not exist. */
  patch(id: string, fields: Row): Row | undefined;
  remove(id: string): boolean;
  /** An id for a new record. Numbering restarts with each reset, so tests can predict it. */
  nextId(prefix: string): string;
}

interface CollectionOptions {
  name: string;
  key: string;
  rows: readonly Row[];
  /** Returns the fields that carry a record's modification time. */
  stamp(time: number): Row;
  announce(change: Change): void;
}

export function createCollection(options: CollectionOptions): Collection {
  const { name, key, stamp, announce } = options;
  const records = new Map<string, { row: Row; time: number }>();
  const counters = new Map<string, number>();
  let changedAt = changeTime();
  // The rows were made for this collection.
  const stamped = stamp(changedAt);
  for (const row of options.rows) {
    records.set(String(row[key]), { row: Object.assign(row, stamped), time: changedAt });
  }

  const store = (id: string, row: Row): Row => {
    changedAt = changeTime();
    const stamped = { ...row, ...stamp(changedAt) };
    records.set(id, { row: stamped, time: changedAt });
    return stamped;
  };

  return {
    changedAt: () => changedAt,
    timeOf: (id) => records.get(id)?.time ?? changedAt,
    all: () => records.values().map((record) => record.row),
    get: (id) => records.get(id)?.row,
    put(row) {
      const id = String(row[key]);
      const whole = store(id, row);
      announce({ resource: name, id, whole });
      return whole;
    },
    patch(id, fields) {
      const record = records.get(id);
      if (!record) return undefined;
      const row = store(id, { ...record.row, ...fields });
      announce({ resource: name, id, fields: { ...fields, ...stamp(changedAt) } });
      return row;
    },
    remove(id) {
      if (!records.delete(id)) return false;
      changedAt = changeTime();
      announce({ resource: name, id, fields: null });
      return true;
    },
    nextId(prefix) {
      const count = (counters.get(prefix) ?? 0) + 1;
      counters.set(prefix, count);
      return `${prefix}${count}`;
    },
  };
}
