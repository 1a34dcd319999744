import type * as v from 'valibot';
import type { User } from '../accounts.ts';
import type { World } from '../world/world.ts';
import type { Collection, Row } from './collection.ts';
import { HttpError } from './httpError.ts';
import { parseBody } from './parseBody.ts';
import type { Filter, Query } from './query.ts';
import type { Store } from './store.ts';

/** One request to a resource, by a signed-in user. */
export interface Call {
  store: Store;
  /** The records of the resource that is asked. */
  records: Collection;
  user: User;
  params: Readonly<Record<string, string>>;
  query: Query;
}

/** Any request but a list or a record being read. */
export interface Route {
  permissions: readonly string[];
  handle(call: Call, body: unknown): unknown;
}

export interface Resource {
  /** The name on the live channel and, unless `path` says otherwise, in the address. */
  name: string;
  /** The field that identifies a record. */
  key: string;
  /** Behind "/api/"; its parameters filter by the fields of their names. */
  path: string;
  /** In place of "/api". */
  bases: readonly string[];
  /** The control flags that reading needs. */
  permissions: readonly string[];
  records(world: World): Row[];
  /** The fields that hold a record's time of change. */
  stamp(time: number): Row;
  filters: Readonly<Record<string, Filter>>;
  /** The id of the one record that answers the list address, if it is not the list. */
  pick(call: Call): string | undefined;
  /** Records that are worked out for the request in place of the stored ones. */
  compute?(call: Call): Row[];
  /** A record as this request sees it. */
  present?(row: Row, call: Call): unknown;
  /** "METHOD /rest" behind the resource's own address. */
  routes: Readonly<Record<string, Route>>;
}

type Defaults = Omit<Resource, 'name' | 'key'>;

/** A resource with its list, its single records, tags, times, filters and live changes. */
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

/** A route whose body must have exactly the fields of the schema. */
export const write = <Schema extends v.GenericSchema>(
  permissions: readonly string[],
  schema: Schema,
  run: (call: Call, body: v.InferOutput<Schema>) => unknown,
): Route => ({
  permissions,
  handle: (call, body) => run(call, parseBody(schema, body)),
});

/** The record that the address names. */
export function found(call: Call): Row {
  const row = call.records.get(call.params.id ?? '');
  if (!row) throw new HttpError(404, 'No such record.');
  return row;
}

/** Whether a record grants this to the user. */
export const grants = ({ controlFlags }: Row, flag: string): boolean =>
  Array.isArray(controlFlags) && controlFlags.includes(flag);

/** The records that belong to the caller alone. */
export const ownRecords = ({ records, user }: Call): Row[] =>
  [...records.all()].filter(({ userId }) => userId === user.userId);
