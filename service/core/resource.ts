import type * as v from 'valibot';
import type { User } from '../accounts.ts';
import type { World } from '../world/world.ts';
import type { Collection, Row } from './collection.ts';
import { HttpError } from './httpError.ts';
import { parseBody } from './parseBody.ts';
import type { Filter, Query } from './query.ts';
import type { Store } from './store.ts';

/** An authenticated request to a resource. */
export interface Call {
  store: Store;
  /** The requested resource's records. */
  records: Collection;
  user: User;
  params: Readonly<Record<string, string>>;
  query: Query;
}

/** An endpoint other than the default list and record reads. */
export interface Route {
  permissions: readonly string[];
  handle(call: Call, body: unknown): unknown;
}

export interface Resource {
  /** The name on the live channel, and the default `path`. */
  name: string;
  /** The field that identifies a record. */
  key: string;
  /** Relative to "/api/". Path parameters filter by the fields of the same names. */
  path: string;
  /** URL prefixes; "/api" by default. */
  bases: readonly string[];
  /** The control flags required for reading. */
  permissions: readonly string[];
  records(world: World): Row[];
  /** Returns the fields that carry a record's modification time. */
  stamp(time: number): Row;
  filters: Readonly<Record<string, Filter>>;
  /** If this returns an id, the list URL responds with that single record. */
  pick(call: Call): string | undefined;
  /** Computes the records per request instead of using the stored ones. */
  compute?(call: Call): Row[];
  /** Transforms a record for the response. */
  present?(row: Row, call: Call): unknown;
  /** Schedules what happens by itself on `store.timeline`. Called after each reset. */
  simulate?(store: Store): void;
  /** Keyed by "METHOD /subpath", relative to the resource's URL. */
  routes: Readonly<Record<string, Route>>;
}

type Defaults = Omit<Resource, 'name' | 'key'>;

/** Defines a resource with list and record endpoints, ETags, filters and live updates. */
export const defineResource = (
  options: Pick<Resource, 'name' | 'key'> & Partial<Defaults>,
): Resource => ({
  path: options.name,
  bases: ['/api'],
  permissions: [],
  records: () => [],
  stamp: (time) => ({ lastModified: time }),
  filters: {},
  pick: () => undefined,
  routes: {},
  ...options,
});

/** A route without a body. */
export const action = (permissions: readonly string[], run: (call: Call) => unknown): Route => ({
  permissions,
  handle(call, body) {
    if (body !== undefined && body !== null) throw new HttpError(400, 'No body expected.');
    return run(call);
  },
});

/** A route whose body is validated against the schema. */
export const write = <Schema extends v.GenericSchema>(
  permissions: readonly string[],
  schema: Schema,
  run: (call: Call, body: v.InferOutput<Schema>) => unknown,
): Route => ({
  permissions,
  handle: (call, body) => run(call, parseBody(schema, body)),
});

/** Returns the record identified by the URL, or throws a 404. */
export function found(call: Call): Row {
  const row = call.records.get(call.params.id ?? '');
  if (!row) throw new HttpError(404, 'No such record.');
  return row;
}

/** Like `found`, but another user's record counts as missing. */
export function foundOwn(call: Call): Row {
  const row = found(call);
  if (row.userId !== call.user.userId) throw new HttpError(404, 'No such record.');
  return row;
}

export const grants = ({ controlFlags }: Row, flag: string): boolean =>
  Array.isArray(controlFlags) && controlFlags.includes(flag);

/** The records owned by the calling user. */
export const ownRecords = ({ records, user }: Call): Row[] =>
  [...records.all()].filter(({ userId }) => userId === user.userId);
