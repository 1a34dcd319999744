import type { SliceReducer } from '../defineSlice';
import { isEmpty, isEqual, isRecord, type Records } from '../records';
import { isValidString } from '../strings';
import { sanitizeLastModified } from '../times';
import {
  createActions,
  pickRequestOptions,
  type RecordChanges,
  type RequestOptions,
} from './actions';
import {
  type FetchState,
  INITIAL_STATE,
  isInFlight,
  type ResourceState,
  STATE_FETCH_STATES,
  withoutEmptyResponse,
} from './resourceState';

export interface ResponseToMap {
  readonly data: unknown;
  readonly requestKey?: string;
  readonly resourceKey?: string;
}

export interface ReducerOptions<Data> {
  /** The slice's name and the prefix of its action types. */
  resourceName: string;
  /** The record field that holds the id. Without it the body is stored as it is. */
  resourceKey?: string;
  initialState?: ResourceState<Data>;
  /** Converts received records into what is stored, or merged in the case of a diff. */
  mapResponseBody?: (response: ResponseToMap) => unknown;
  /** Patches update and remove records but never add one. */
  preventPatchAdd?: boolean;
  /** Remembers the latest request, and ignores a request without options until there is one. */
  parameterized?: boolean;
  /** Keeps the stored record, and so its identity, where the received one is the same. */
  isUnchanged?(stored: unknown, received: unknown): boolean;
}

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;

/** An id such as "constructor" would find an inherited member in every lookup table built from it. */
const isUsableId = (id: string): boolean => Boolean(id) && !(id in Object.prototype);

/** Keys records by id. The last duplicate wins; entries without a usable id are dropped. */
function defaultMapResponseBody({ data, resourceKey }: ResponseToMap): unknown {
  if (!isObject(data) || !isValidString(resourceKey)) return data;
  const records: Record<string, unknown> = {};
  if (Array.isArray(data)) {
    for (const item of data) {
      const id = item?.[resourceKey];
      if (isUsableId(id)) records[id] = item;
    }
  } else {
    for (const [id, item] of Object.entries(data)) {
      if (isUsableId(id) && isObject(item)) records[id] = item;
    }
  }
  return records;
}

/** Keys a list by id, reusing the unchanged records. Returns `stored` if nothing has changed. */
function reuseRecords(
  stored: Records<unknown>,
  list: readonly (Records<string> | null)[],
  resourceKey: string,
  isUnchanged: (stored: unknown, received: unknown) => boolean,
): Records<unknown> {
  const records: Record<string, unknown> = {};
  let isSame = true;
  for (const item of list) {
    const id = item?.[resourceKey] ?? '';
    if (!isUsableId(id)) continue;
    const previous = stored[id];
    const isKept = previous !== undefined && isUnchanged(previous, item);
    records[id] = isKept ? previous : item;
    isSame &&= isKept;
  }
  return isSame && Object.keys(records).length === Object.keys(stored).length ? stored : records;
}

function patchRecords(data: Records<unknown>, changes: RecordChanges, preventPatchAdd: boolean) {
  const patched: Record<string, unknown> = { ...data };
  for (const [id, change] of Object.entries(changes)) {
    if (!isUsableId(id)) continue;
    const record = patched[id];
    if (!change) delete patched[id];
    else if (isRecord(record)) patched[id] = { ...record, ...change };
    else if (!preventPatchAdd) patched[id] = { ...change };
  }
  return patched;
}

/** The reducer of a REST resource. Diffs and patches do not apply to data that is an array. */
export function createReducer<Data = Records<unknown>>({
  resourceName,
  resourceKey,
  initialState = INITIAL_STATE as ResourceState<Data>,
  mapResponseBody = defaultMapResponseBody,
  preventPatchAdd = false,
  parameterized = false,
  isUnchanged,
}: ReducerOptions<Data>): SliceReducer<ResourceState<Data>> {
  type Slice = ResourceState<Data>;
  const actions = createActions({ resourceName });
  const prefix = `${resourceName}/`;

  const resolve = (state: Slice, times?: { lastFetched: number; lastModified: unknown }) => ({
    ...state,
    isInitialState: false,
    lastFetched: times?.lastFetched || state.lastFetched,
    lastModified: sanitizeLastModified(times?.lastModified) || state.lastModified,
  });

  function start(state: Slice, action: RequestOptions, fetchState: FetchState): Slice {
    // A running read may have been sent with the ETag of the empty response, so that is kept.
    const isNew = fetchState === STATE_FETCH_STATES.FETCHING && !isInFlight(state);
    const known = isNew ? withoutEmptyResponse(state) : state;
    const started = { ...known, failedRequestKey: undefined, fetchState };
    if (!parameterized) return started;
    const request = pickRequestOptions(action);
    if (!isEmpty(request)) return { ...started, isForbidden: undefined, lastRequest: request };
    return state.lastRequest ? started : state;
  }

  function applyDiff(data: Data, records: readonly unknown[]): Data {
    if (isEmpty(records) || !isRecord(data)) return data;
    const merged = { ...data, ...(mapResponseBody({ data: records, resourceKey }) as Data) };
    return isEqual(merged, data) ? data : merged;
  }

  function mapBody(stored: Data, body: unknown, requestKey: string | undefined): unknown {
    if (!body) return initialState.data;
    return isUnchanged && resourceKey && isRecord(stored) && Array.isArray(body)
      ? reuseRecords(stored, body, resourceKey, isUnchanged)
      : mapResponseBody({ data: body, requestKey, resourceKey });
  }

  return (state = initialState, action) => {
    if (!action.type.startsWith(prefix)) return state;
    if (actions.request.match(action)) {
      return start(state, action, STATE_FETCH_STATES.FETCHING);
    }
    if (actions.refresh.match(action)) {
      return start(state, action, STATE_FETCH_STATES.REFRESHING);
    }
    if (actions.tickSent.match(action)) {
      return { ...state, fetchState: STATE_FETCH_STATES.REFRESHING };
    }
    if (actions.receive.match(action)) {
      const { body, etag, requestKey } = action;
      const data = mapBody(state.data, body, requestKey) as Data;
      // As after a 304, the times stay: a new one would have the cache rewritten for nothing.
      const isRepeated = isUnchanged && data === state.data && state.lastFetched !== null;
      return {
        ...resolve(state, isRepeated ? undefined : action),
        data,
        fetchState: STATE_FETCH_STATES.RESOLVED,
        // An ETag belongs to one response, so the previous one is never kept.
        etag: etag || null,
        failedRequestKey: undefined,
        isForbidden: undefined,
        ...(requestKey !== undefined && { requestKey }),
        ...(parameterized && { dataRequest: state.lastRequest }),
      };
    }
    if (actions.diff.match(action)) {
      const data = applyDiff(state.data, action.records);
      // If the server's records went back to the tagged version, a 304 would preserve this change.
      return { ...resolve(state, action), data, etag: data === state.data ? state.etag : null };
    }
    if (actions.patch.match(action) && isRecord(state.data)) {
      const data = patchRecords(state.data, action.changes, preventPatchAdd) as Data;
      return { ...resolve(state), data, etag: null };
    }
    if (actions.notModified.match(action)) {
      return {
        ...state,
        failedRequestKey: undefined,
        fetchState: STATE_FETCH_STATES.NOT_MODIFIED,
      };
    }
    if (actions.error.match(action)) {
      if (action.isForbidden) {
        return {
          // Records that were read by their ids after an earlier refusal stay.
          ...(state.isForbidden ? state : initialState),
          dataRequest: undefined,
          failedRequestKey: action.requestKey,
          fetchState: STATE_FETCH_STATES.REJECTED,
          isForbidden: true,
          isInitialState: false,
          lastRequest: state.lastRequest,
          requestKey: undefined,
        };
      }
      // A failed write has no request key, and neither changes the data nor ends a read.
      if (action.requestKey === undefined) return state;
      return {
        ...withoutEmptyResponse(state),
        failedRequestKey: action.requestKey,
        fetchState: STATE_FETCH_STATES.REJECTED,
        isInitialState: false,
      };
    }
    if (actions.cancelled.match(action)) {
      return { ...state, fetchState: STATE_FETCH_STATES.CANCELLED };
    }
    return state;
  };
}
