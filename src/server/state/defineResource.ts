import type { GenericSchema } from 'valibot';
import { defineSlice, type Handler, type On, type Slice } from '@/core/defineSlice';
import { isRecord, omit, type Records } from '@/core/records';
import {
  createActions,
  getRequestKey,
  type Query,
  type RequestOptions,
  type ResourceActions,
} from '@/core/resource/actions';
import { createReducer } from '@/core/resource/createReducer';
import { getLoadStatus, type LoadStatus } from '@/core/resource/loadStatus';
import {
  INITIAL_STATE,
  type ResourceState,
  STATE_FETCH_STATES,
  withoutRequestState,
} from '@/core/resource/resourceState';
import type { State } from '@/core/types';
import type { RecordOf } from '@/vocabulary/schema';
import type { RouteName } from '../model/routes';

/** `sync/model/navigationNames.ts` adds `module` and `route`, which are defined above this layer. */
// biome-ignore lint/suspicious/noEmptyInterface: extended by declaration merging
export interface NavigationNames {}

/** How a resource is requested. */
export interface RequestConfig {
  readonly route: RouteName;
  /** The default query. A function is evaluated for each request. */
  readonly query?: Query | ((state: State) => Query);
  /**
   * Requests bring their own options, such as a vehicle and a period. A refresh or poll without
   * options repeats the latest request, and does nothing if there was none.
   */
  readonly parameterized?: boolean;
  /** Never sends an ETag, for routes that always respond in full. */
  readonly unconditional?: boolean;
  /** While this is false, polls are skipped, and a request ends as if the service had refused it. */
  readonly permission?: (state: State) => boolean;
  /** The app needs the data, so it is kept even if the service refuses a later read. */
  readonly isEssential?: boolean;
  /** No default saga runs. The feature's own saga, listed in `root/sagas.ts`, handles requests. */
  readonly customSaga?: boolean;
}

/** How `sync/` keeps a resource fresh. */
export interface SyncConfig<Item> {
  /**
   * Loaded at every start.
   * - `request`: always as a first request.
   * - `refresh`: as a refresh if there is cached data.
   * - `once`: only if there is no cached data.
   */
  readonly bootstrap?: 'request' | 'refresh' | 'once';
  /** Refreshed when the app or the network comes back, provided it has been loaded before. */
  readonly refreshOnResume?: boolean;
  readonly poll?: {
    /** Milliseconds between a response and the next request. */
    readonly interval: number;
    readonly modules?: readonly NavigationNames['module'][];
    readonly routes?: readonly NavigationNames['route'][];
    /** Ticks are skipped while this is false. */
    readonly when?: (state: State) => boolean;
  };
  readonly live?: {
    /** The modules in which the live channel subscribes to the resource. Requires a `key`. */
    readonly modules: readonly NavigationNames['module'][];
    /** Whether a pushed record belongs to the request whose data is stored. Others are kept out. */
    accepts?(record: Item, request: RequestOptions, state: State): boolean;
  };
}

type Shape = 'keyed' | 'list' | 'record';

type DataOf<Item, Kind extends Shape> = {
  keyed: Records<Item>;
  list: readonly Item[];
  record: Partial<Item>;
}[Kind];

/** An array is stored by `key`, or as it is (`list`); `record` is a response of one record. */
type ShapeOptions<Item, Kind extends Shape> =
  | { readonly key: keyof Item & string; readonly shape?: never }
  | { readonly shape: Kind & ('list' | 'record'); readonly key?: never };

interface StoreOptions<Item, Value, Extra> {
  /** Persisted until sign-out, so that the next start has data to show at once. */
  readonly cache?: boolean;
  /** While this is false, the cache holds an empty slice. */
  readonly isCacheable?: (slice: NoInfer<Value>) => boolean;
  /** Patches never add a record. Implied by `live.accepts`. */
  readonly preventPatchAdd?: boolean;
  /** For a large keyed list that is polled: unchanged records keep their identity. */
  isUnchanged?(stored: Item, received: Item): boolean;
  /** Initial values of further fields of the slice. */
  readonly extraState?: Extra;
  /** The fields of `extraState` that are not cached. */
  readonly transient?: readonly (keyof NoInfer<Extra>)[];
  readonly handlers?: (
    on: On<NoInfer<Value>>,
    actions: ResourceActions,
  ) => readonly Handler<NoInfer<Value>>[];
  /** Runs whenever a response, diff or patch has changed `data`. */
  readonly normalize?: (slice: NoInfer<Value>) => NoInfer<Value>;
}

export interface Result<Data> {
  /** Empty unless `status` is `loaded`. */
  readonly data: Data;
  /** Stays `loaded` during a refresh and after a failed one, unless `data` is empty. */
  readonly status: LoadStatus;
}

export interface Resource<Item = unknown, Data = unknown, Extra = unknown>
  extends Slice<ResourceState<Data> & Extra>,
    RequestConfig,
    SyncConfig<Item>,
    ResourceActions {
  readonly kind: 'resource';
  readonly key?: string;
  readonly schema: GenericSchema;
  readonly shape: Shape;

  readonly selectData: (state: State) => Data;
  readonly selectIsFetching: (state: State) => boolean;
  readonly selectIsInitialState: (state: State) => boolean;
  /** Whether a full response has arrived. Until then a missing record means nothing. */
  readonly selectIsKnown: (state: State) => boolean;
  /** False without the permission, and once the service has refused a read. */
  readonly selectIsReadable: (state: State) => boolean;
  /** The status of the request without options. */
  readonly selectStatus: (state: State) => LoadStatus;
  /** The data and status for one request key. Pass the same options as to `request`. */
  readonly createSelectResult: (request?: RequestOptions) => (state: State) => Result<Data>;
}

export const isResource = (slice: Slice): slice is Resource =>
  'kind' in slice && slice.kind === 'resource';

/** Fills in the default query and the request key. */
export function resolveRequest(
  { query: defaultQuery }: Pick<RequestConfig, 'query'>,
  request: RequestOptions,
  state: State,
) {
  const query =
    request.query ?? (typeof defaultQuery === 'function' ? defaultQuery(state) : defaultQuery);
  const { routeSuffix } = request;
  return { query, requestKey: getRequestKey({ ...request, query }), routeSuffix };
}

const IS_STORED_DATA: Record<Shape, (data: unknown) => boolean> = {
  keyed: (data) => isRecord(data) && Object.values(data).every(isRecord),
  list: (data) => Array.isArray(data) && data.every(isRecord),
  record: isRecord,
};

/** Declares a REST resource. Listed in `root/resources.ts`, it gets its saga, cache and updates. */
export function defineResource<
  Schema extends GenericSchema,
  Kind extends Shape = 'keyed',
  Extra extends object = object,
>(
  options: { readonly name: string; readonly schema: Schema } & RequestConfig &
    SyncConfig<RecordOf<Schema>> &
    ShapeOptions<RecordOf<Schema>, Kind> &
    StoreOptions<RecordOf<Schema>, ResourceState<DataOf<RecordOf<Schema>, Kind>> & Extra, Extra>,
): Resource<RecordOf<Schema>, DataOf<RecordOf<Schema>, Kind>, Extra> {
  type Data = DataOf<RecordOf<Schema>, Kind>;
  type Value = ResourceState<Data> & Extra;
  const { name, key, isCacheable = () => true, live, normalize, transient = [] } = options;
  const shape: Shape = options.shape ?? 'keyed';
  const initialState = {
    ...INITIAL_STATE,
    ...(shape === 'list' && { data: [] }),
    ...options.extraState,
  } as Value;

  const actions = createActions({ resourceName: name });
  const reduce = createReducer({
    resourceName: name,
    resourceKey: key,
    initialState,
    isUnchanged: options.isUnchanged,
    parameterized: options.parameterized,
    preventPatchAdd: options.preventPatchAdd ?? Boolean(live?.accepts),
  });

  const slice = defineSlice<Value>({
    name,
    initialState,
    handlers: (on) => options.handlers?.(on, actions) ?? [],
    baseReducer(state = initialState, action) {
      const reduced = reduce(state, action);
      if (reduced === state) return state;
      const next = { ...state, ...reduced };
      return normalize && next.data !== state.data ? normalize(next) : next;
    },
    cache: options.cache
      ? {
          scope: 'account',
          toStored: (value) =>
            omit(
              withoutRequestState(isCacheable(value) ? value : initialState) as Value,
              ...transient,
            ),
          isValid: ({ data }) => IS_STORED_DATA[shape](data),
        }
      : undefined,
  });

  function createSelectResult(request: RequestOptions = {}) {
    // Not memoised by state, because a default query can depend on the clock.
    let last: Result<Data> | undefined;
    return (state: State): Result<Data> => {
      const stored = slice.select(state);
      const status = getLoadStatus(stored, resolveRequest(options, request, state).requestKey);
      const { data } = status === 'loaded' ? stored : initialState;
      if (last?.status !== status || last.data !== data) last = { data, status };
      return last;
    };
  }

  return {
    ...options,
    ...slice,
    ...actions,
    cache: slice.cache,
    kind: 'resource',
    shape,
    selectData: (state) => slice.select(state).data,
    selectIsFetching: (state) => slice.select(state).fetchState === STATE_FETCH_STATES.FETCHING,
    selectIsInitialState: (state) => slice.select(state).isInitialState,
    selectIsKnown: (state) => slice.select(state).requestKey !== undefined,
    selectIsReadable: (state) =>
      options.permission?.(state) !== false && !slice.select(state).isForbidden,
    selectStatus: (state) =>
      getLoadStatus(slice.select(state), resolveRequest(options, {}, state).requestKey),
    createSelectResult,
  };
}
