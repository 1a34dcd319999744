import type { ValueOf } from '../types';

/** The field names of a resource's slice. */
export const STATE_KEYS = {
  DATA: 'data',
  ETAG: 'etag',
  FETCH_STATE: 'fetchState',
  IS_INITIAL_STATE: 'isInitialState',
  LAST_FETCHED: 'lastFetched',
  LAST_MODIFIED: 'lastModified',
} as const;

export const STATE_FETCH_STATES = {
  /** Nothing has happened yet, or the slice came back from the device's cache. */
  IDLE: 'idle',
  FETCHING: 'fetching',
  /** Asked for again while data is shown. */
  REFRESHING: 'refreshing',
  RESOLVED: 'resolved',
  NOT_MODIFIED: 'notModified',
  REJECTED: 'rejected',
  CANCELLED: 'cancelled',
} as const;
export type FetchState = ValueOf<typeof STATE_FETCH_STATES>;

/** A resource's records by their id. */
export type Records<Item> = Readonly<Record<string, Item>>;

/** What the store keeps of one REST resource. */
export interface ResourceState<Data = Records<unknown>> {
  readonly data: Data;
  readonly etag: string | null;
  readonly fetchState: FetchState;
  /** True until data or an error has arrived. */
  readonly isInitialState: boolean;
  /** The device's clock at the last answer, in milliseconds. */
  readonly lastFetched: number | null;
  /** The youngest change that the service knows of, in milliseconds. */
  readonly lastModified: number | null;
  /**
   * What `data` answers, where one resource is asked for different vehicles, periods or modules.
   * Who shows the data compares it with his own question.
   */
  readonly question?: string;
}

export const INITIAL_STATE: ResourceState<Records<never>> = {
  data: {},
  etag: null,
  fetchState: STATE_FETCH_STATES.IDLE,
  isInitialState: true,
  lastFetched: null,
  lastModified: null,
};
