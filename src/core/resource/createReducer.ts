import { isEmpty, isEqual, isRecord } from '../records';
import { filterActionsForReducerByStartsWith, type SliceReducer } from '../reducers';
import { isValidString } from '../strings';
import { sanitizeLastModified } from '../times';
import type { AnyAction } from '../types';
import { createActionTypes } from './actions';
import {
  INITIAL_STATE,
  type Records,
  type ResourceState,
  STATE_FETCH_STATES,
} from './resourceState';

/** What a mapper gets: the action's fields, the records themselves and the name of their id. */
export interface ResponseToMap extends AnyAction {
  data: unknown;
  resourceKey?: string;
}

export interface ReducerOptions<Data> {
  /** The slice's name and the prefix of its action types. */
  resourceName: string;
  /** The record field that holds the id; without it the body is kept as it came. */
  resourceKey?: string;
  initialState?: ResourceState<Data>;
  /** Turns received records into what is stored, or merged in case of a diff. */
  mapResponseBody?: (response: ResponseToMap) => unknown;
  /** A patch changes and removes records, but adds none. */
  preventPatchAdd?: boolean;
}

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;

/**
 * Keys records by their id; a later one with the same id wins, those without an id are dropped. Of a
 * map, whatever is no record is dropped: some servers answer `{"error": null}`.
 */
export function defaultMapResponseBody({ data, resourceKey }: ResponseToMap): unknown {
  if (!isObject(data) || isEmpty(data) || !isValidString(resourceKey)) return data;
  const records: Record<string, unknown> = {};
  if (Array.isArray(data)) {
    for (const item of data) {
      const id = item?.[resourceKey];
      if (id) records[id] = item;
    }
  } else {
    for (const [id, item] of Object.entries(data)) if (isObject(item)) records[id] = item;
  }
  return records;
}

function patchRecords(
  data: Records<unknown>,
  changes: unknown,
  preventPatchAdd: boolean,
): Records<unknown> {
  const patched: Record<string, unknown> = { ...data };
  for (const [id, change] of Object.entries(isRecord(changes) ? changes : {})) {
    const record = patched[id];
    if (!change) delete patched[id];
    else if (record || !preventPatchAdd)
      patched[id] = { ...(record as object), ...(change as object) };
  }
  return patched;
}

/** The reducer of a REST resource: applies the ten actions of its life cycle to its slice. */
export function createReducer<Data = Records<unknown>>({
  resourceName,
  resourceKey,
  initialState = INITIAL_STATE as unknown as ResourceState<Data>,
  mapResponseBody = defaultMapResponseBody,
  preventPatchAdd = false,
}: ReducerOptions<Data>): SliceReducer<ResourceState<Data>> {
  const types = createActionTypes({ resourceName });

  const getTimes = (state: ResourceState<Data>, action: AnyAction) => ({
    lastFetched: (action.lastFetched as number | undefined) || state.lastFetched,
    lastModified: sanitizeLastModified(action.lastModified) || state.lastModified,
  });

  const getDiffedData = (state: ResourceState<Data>, action: AnyAction): Data => {
    const records = Array.isArray(action.diff)
      ? action.diff
      : (action.diff as Records<unknown> | undefined)?.[resourceName];
    if (isEmpty(records)) return state.data;
    const changes = mapResponseBody({ ...action, data: records, resourceKey });
    const data = { ...state.data, ...(changes as Data) };
    return isEqual(data, state.data) ? state.data : data;
  };

  const reduce: SliceReducer<ResourceState<Data>> = (state = initialState, action) => {
    switch (action.type) {
      case types.actionTypeRequest:
        return { ...state, fetchState: STATE_FETCH_STATES.FETCHING };
      case types.actionTypeRefresh:
        return { ...state, fetchState: STATE_FETCH_STATES.REFRESHING };
      case types.actionTypeReceive:
        return {
          ...state,
          ...getTimes(state, action),
          data: (action.body
            ? mapResponseBody({ ...action, data: action.body, resourceKey })
            : initialState.data) as Data,
          // A tag stands for one answer: without a new one there is none to compare with.
          etag: (action.etag as string | undefined) || null,
          fetchState: STATE_FETCH_STATES.RESOLVED,
          isInitialState: false,
          ...(action.question !== undefined && { question: action.question as string }),
        };
      case types.actionTypeDiff: {
        const data = getDiffedData(state, action);
        return {
          ...state,
          ...getTimes(state, action),
          data,
          // If the records go back to how they were tagged, "not modified" would keep this change.
          etag: data === state.data ? state.etag : null,
          fetchState: STATE_FETCH_STATES.RESOLVED,
          isInitialState: false,
        };
      }
      case types.actionTypePatch:
        return {
          ...state,
          data: patchRecords(
            state.data as Records<unknown>,
            (action.diff as Records<unknown> | undefined)?.[resourceName],
            preventPatchAdd,
          ) as Data,
          etag: null,
          fetchState: STATE_FETCH_STATES.RESOLVED,
          isInitialState: false,
        };
      case types.actionTypeNotModified:
        return { ...state, fetchState: STATE_FETCH_STATES.NOT_MODIFIED };
      case types.actionTypeError:
        return { ...state, fetchState: STATE_FETCH_STATES.REJECTED, isInitialState: false };
      case types.actionTypeCancelled:
        return { ...state, fetchState: STATE_FETCH_STATES.CANCELLED };
      default:
        return state;
    }
  };

  return filterActionsForReducerByStartsWith(reduce, resourceName);
}
