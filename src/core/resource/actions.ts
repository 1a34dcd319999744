import { defineAction } from '../defineAction';
import type { Fields } from '../records';

/** The action types of a resource. */
export function createActionTypes<const Name extends string>({
  resourceName,
}: {
  resourceName: Name;
}) {
  return {
    actionTypeCancelled: `${resourceName}/CANCELLED`,
    actionTypeDiff: `${resourceName}/FETCH_DIFF`,
    actionTypeError: `${resourceName}/FETCH_ERROR`,
    actionTypeNotModified: `${resourceName}/FETCH_NOT_MODIFIED`,
    actionTypePatch: `${resourceName}/FETCH_PATCH`,
    actionTypeReceive: `${resourceName}/FETCH_RECEIVE`,
    actionTypeRefresh: `${resourceName}/FETCH_REFRESH`,
    actionTypeRequest: `${resourceName}/FETCH_REQUEST`,
    actionTypeSchedule: `${resourceName}/FETCH_SCHEDULE`,
    actionTypeTickSent: `${resourceName}/FETCH_TICK_SENT`,
  } as const;
}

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
  // Literal suffixes keep the actions apart for the compiler when one of them is matched.
  const types = createActionTypes({ resourceName });
  return {
    requestAction: defineAction(types.actionTypeRequest, pickRequestOptions),
    refreshAction: defineAction(types.actionTypeRefresh, pickRequestOptions),
    scheduleAction: defineAction(types.actionTypeSchedule),
    /** A tick's request is under way. Unlike a refresh, it leaves a failure on screen. */
    tickSentAction: defineAction(types.actionTypeTickSent),
    receiveAction: defineAction(
      types.actionTypeReceive,
      (
        body: unknown,
        etag: string | null = null,
        lastModified: LastModified = null,
        requestKey?: string,
      ) => ({ body, etag, lastFetched: Date.now(), lastModified, requestKey }),
    ),
    notModifiedAction: defineAction(types.actionTypeNotModified),
    errorAction: defineAction(
      types.actionTypeError,
      (requestKey?: string, isForbidden?: boolean) => ({ isForbidden, requestKey }),
    ),
    cancelledAction: defineAction(types.actionTypeCancelled),
    diffAction: defineAction(
      types.actionTypeDiff,
      (body: unknown, lastModified: LastModified = null) => ({
        lastFetched: Date.now(),
        lastModified,
        records: Array.isArray(body) ? body : [body],
      }),
    ),
    patchAction: defineAction(types.actionTypePatch, (changes: RecordChanges) => ({ changes })),
  };
}
export type ResourceActions = ReturnType<typeof createActions>;
