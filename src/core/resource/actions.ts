import { defineAction, matchAny } from '../defineAction';
import type { Fields } from '../records';

export type QueryValue = string | number | boolean;

/** `undefined` leaves a parameter out; an array repeats its name (`mode=a&mode=b`). */
export type Query = Readonly<Record<string, QueryValue | readonly QueryValue[] | undefined>>;

export interface RequestOptions {
  /** Path segments after the route. They are encoded where the URL is built. */
  readonly routeSuffix?: string | readonly string[];
  /** Replaces the resource's default query. */
  readonly query?: Query;
  /** Replaces the key that `getRequestKey` derives from the path and the query. */
  readonly requestKey?: string;
}

export const getRequestKey = ({ query, requestKey, routeSuffix }: RequestOptions): string =>
  requestKey ?? JSON.stringify([routeSuffix, query]);

/** Copies the options out of an action, or out of any other object that has more fields. */
export const pickRequestOptions = ({
  query,
  requestKey,
  routeSuffix,
}: RequestOptions = {}): RequestOptions => ({
  ...(query !== undefined && { query }),
  ...(requestKey !== undefined && { requestKey }),
  ...(routeSuffix !== undefined && { routeSuffix }),
});

type LastModified = number | string | null;

/** The changed fields of each record, by id; null removes the record. */
export type RecordChanges = Readonly<Record<string, Fields | null>>;

/** The action creators of a resource. */
export function createActions({ resourceName }: { resourceName: string }) {
  return {
    /** For a screen or its user. Joins a running read of the same. */
    request: defineAction(`${resourceName}/FETCH_REQUEST`, pickRequestOptions),
    /** In the background: `selectIsFetching` stays false. Restarts a running read. */
    refresh: defineAction(`${resourceName}/FETCH_REFRESH`, pickRequestOptions),
    /** A poll's tick. */
    schedule: defineAction(`${resourceName}/FETCH_SCHEDULE`),
    /** A tick's request is under way. Unlike a refresh, it leaves a failure on screen. */
    tickSent: defineAction(`${resourceName}/FETCH_TICK_SENT`),
    receive: defineAction(
      `${resourceName}/FETCH_RECEIVE`,
      (
        body: unknown,
        etag: string | null = null,
        lastModified: LastModified = null,
        requestKey?: string,
      ) => ({ body, etag, lastFetched: Date.now(), lastModified, requestKey }),
    ),
    notModified: defineAction(`${resourceName}/FETCH_NOT_MODIFIED`),
    error: defineAction(
      `${resourceName}/FETCH_ERROR`,
      (requestKey?: string, isForbidden?: boolean) => ({ isForbidden, requestKey }),
    ),
    cancelled: defineAction(`${resourceName}/CANCELLED`),
    /** Adds or replaces one whole record or several. */
    diff: defineAction(
      `${resourceName}/FETCH_DIFF`,
      (body: unknown, lastModified: LastModified = null) => ({
        lastFetched: Date.now(),
        lastModified,
        records: Array.isArray(body) ? body : [body],
      }),
    ),
    /** Changes fields or removes records: `patch({ [id]: fields })`, `patch({ [id]: null })`. */
    patch: defineAction(`${resourceName}/FETCH_PATCH`, (changes: RecordChanges) => ({ changes })),
  };
}
export type ResourceActions = ReturnType<typeof createActions>;

/** Matches the end of a read, whatever its outcome. */
export const matchReadEnd = ({ cancelled, error, notModified, receive }: ResourceActions) =>
  matchAny(cancelled, error, notModified, receive);
