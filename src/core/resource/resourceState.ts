import { isEmpty, type Records } from '../records';
import type { ValueOf } from '../types';
import type { RecordChanges, RequestOptions } from './actions';

export const STATE_FETCH_STATES = {
  /** Nothing has been requested in this run. */
  IDLE: 'idle',
  FETCHING: 'fetching',
  /** Requested again while the previous data is shown. */
  REFRESHING: 'refreshing',
  RESOLVED: 'resolved',
  NOT_MODIFIED: 'notModified',
  REJECTED: 'rejected',
  CANCELLED: 'cancelled',
} as const;
export type FetchState = ValueOf<typeof STATE_FETCH_STATES>;

export interface ResourceState<Data = Records<unknown>> {
  readonly data: Data;
  readonly etag: string | null;
  readonly fetchState: FetchState;
  /** True until data or an error has arrived. */
  readonly isInitialState: boolean;
  /** The device's time at the last response, in milliseconds. */
  readonly lastFetched: number | null;
  /** The latest modification time that the service has reported, in milliseconds. */
  readonly lastModified: number | null;
  /** Identifies the request that `data` belongs to. Consumers must check it against their own. */
  readonly requestKey?: string;
  /** The key of the latest request, if that failed. */
  readonly failedRequestKey?: string;
  /** The service refused the latest read, or the account lacks the permission for it. */
  readonly isForbidden?: boolean;
  /** Parameterized resources only: the latest request, which refreshes and polls repeat. */
  readonly lastRequest?: RequestOptions;
  /** Parameterized resources only: the request that `data` belongs to. */
  readonly dataRequest?: RequestOptions;
}

export const INITIAL_STATE: ResourceState<Records<never>> = {
  data: {},
  etag: null,
  fetchState: STATE_FETCH_STATES.IDLE,
  isInitialState: true,
  lastFetched: null,
  lastModified: null,
};

/** Whether a read is under way. */
export const isInFlight = ({ fetchState }: ResourceState<unknown>): boolean =>
  fetchState === STATE_FETCH_STATES.FETCHING || fetchState === STATE_FETCH_STATES.REFRESHING;

/** Records stay on screen until they are replaced, but "nothing found" ends with the next request. */
export const withoutEmptyResponse = <Slice extends ResourceState<unknown>>(slice: Slice): Slice =>
  isEmpty(slice.data) ? { ...slice, requestKey: undefined } : slice;

/** Applies a patch to records that are kept beside `data`. A removed one becomes null. */
export function patchSingle<Item extends object>(
  single: Records<Item | null>,
  changes: RecordChanges,
): Records<Item | null> {
  const patched: Record<string, Item | null> = { ...single };
  for (const [id, change] of Object.entries(changes)) {
    const record = single[id];
    if (record) patched[id] = change && { ...record, ...change };
  }
  return patched;
}

/** The `toStored` of a resource's cache: what describes requests, not the data, is not persisted. */
export function withoutRequestState<Slice extends ResourceState<unknown>>(slice: Slice) {
  const { failedRequestKey, fetchState, isForbidden, lastRequest, ...stored } =
    withoutEmptyResponse(slice);
  return stored;
}
