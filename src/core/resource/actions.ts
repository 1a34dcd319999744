export const ACTION_TYPE_REQUEST_SUFFIX = '/FETCH_REQUEST';
export const ACTION_TYPE_REFRESH_SUFFIX = '/FETCH_REFRESH';
export const ACTION_TYPE_SCHEDULE_SUFFIX = '/FETCH_SCHEDULE';
export const ACTION_TYPE_RECEIVE_SUFFIX = '/FETCH_RECEIVE';
export const ACTION_TYPE_NOT_MODIFIED_SUFFIX = '/FETCH_NOT_MODIFIED';
export const ACTION_TYPE_ERROR_SUFFIX = '/FETCH_ERROR';
export const ACTION_TYPE_DIFF_SUFFIX = '/FETCH_DIFF';
export const ACTION_TYPE_PATCH_SUFFIX = '/FETCH_PATCH';
export const ACTION_TYPE_DELETE_SUFFIX = '/FETCH_DELETE';
export const ACTION_TYPE_CANCELLED_SUFFIX = '/CANCELLED';

/** The ten action types of a resource. */
export function createActionTypes<const Name extends string>({
  resourceName,
}: {
  resourceName: Name;
}) {
  return {
    actionTypeCancelled: `${resourceName}${ACTION_TYPE_CANCELLED_SUFFIX}`,
    actionTypeDelete: `${resourceName}${ACTION_TYPE_DELETE_SUFFIX}`,
    actionTypeDiff: `${resourceName}${ACTION_TYPE_DIFF_SUFFIX}`,
    actionTypeError: `${resourceName}${ACTION_TYPE_ERROR_SUFFIX}`,
    actionTypeNotModified: `${resourceName}${ACTION_TYPE_NOT_MODIFIED_SUFFIX}`,
    actionTypePatch: `${resourceName}${ACTION_TYPE_PATCH_SUFFIX}`,
    actionTypeReceive: `${resourceName}${ACTION_TYPE_RECEIVE_SUFFIX}`,
    actionTypeRefresh: `${resourceName}${ACTION_TYPE_REFRESH_SUFFIX}`,
    actionTypeRequest: `${resourceName}${ACTION_TYPE_REQUEST_SUFFIX}`,
    actionTypeSchedule: `${resourceName}${ACTION_TYPE_SCHEDULE_SUFFIX}`,
  } as const;
}
export type ResourceActionTypes = ReturnType<typeof createActionTypes<string>>;

/** Query parameters by name; one without a value is left out. */
export type Query = Readonly<Record<string, string | number | boolean | undefined>>;

/** What a request asks for beyond its resource; a request without these asks for the whole list. */
export interface RequestOptions {
  /** The path behind the route, as segments: each is encoded where the URL is made. */
  readonly routeSuffix?: string | readonly string[];
  readonly query?: Query;
  /** Names the question where the path and the query alone do not (see `ResourceState.question`). */
  readonly question?: string;
}

export type ReceiveAction = {
  readonly type: string;
  readonly body: unknown;
  readonly etag: string | null;
  readonly lastFetched: number;
  readonly lastModified: number | string | null;
  readonly question?: string;
};

const createPlainAction = (type: string) => () => ({ type });

export const createRequestAction = createPlainAction;
export const createRefreshAction = createPlainAction;
export const createScheduleAction = createPlainAction;
export const createNotModifiedAction = createPlainAction;
export const createErrorAction = createPlainAction;
export const createCancelledAction = createPlainAction;

export const createReceiveAction =
  (type: string) =>
  (
    body: unknown,
    etag: string | null = null,
    lastModified: number | string | null = null,
    question?: string,
  ): ReceiveAction => ({
    body,
    etag,
    lastFetched: Date.now(),
    lastModified,
    ...(question !== undefined && { question }),
    type,
  });

export const createDiffAction =
  (type: string) =>
  (diff: unknown, lastModified: number | string | null = null) => ({
    diff,
    lastFetched: Date.now(),
    lastModified,
    type,
  });
export const createDeleteAction = createDiffAction;

export const createPatchAction = (type: string) => (diff: unknown) => ({ diff, type });

/** The ten action creators of a resource. */
export function createActions({ resourceName }: { resourceName: string }) {
  const types = createActionTypes({ resourceName });
  return {
    cancelledAction: createCancelledAction(types.actionTypeCancelled),
    deleteAction: createDeleteAction(types.actionTypeDelete),
    diffAction: createDiffAction(types.actionTypeDiff),
    errorAction: createErrorAction(types.actionTypeError),
    notModifiedAction: createNotModifiedAction(types.actionTypeNotModified),
    patchAction: createPatchAction(types.actionTypePatch),
    receiveAction: createReceiveAction(types.actionTypeReceive),
    refreshAction: createRefreshAction(types.actionTypeRefresh),
    requestAction: createRequestAction(types.actionTypeRequest),
    scheduleAction: createScheduleAction(types.actionTypeSchedule),
  };
}
export type ResourceActions = ReturnType<typeof createActions>;

/** The records of a write's answer as the diff that the resource's reducer merges. */
export const createResponseDiff = (resourceName: string, body: unknown) => ({
  [resourceName]: Array.isArray(body) ? body : [body],
});
