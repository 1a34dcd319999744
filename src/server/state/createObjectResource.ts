import type { GenericSchema } from 'valibot';
import { defineAction } from '@/core/defineAction';
import { defineSlice, type Slice } from '@/core/defineSlice';
import { isEmpty, isRecord, omit, type Records } from '@/core/records';
import type { RequestOptions } from '@/core/resource/actions';
import type { LoadStatus } from '@/core/resource/loadStatus';
import type { State } from '@/core/types';
import type { RecordOf } from '@/vocabulary/schema';
import type { RouteName } from '../model/routes';

interface ObjectResourceConfig<Schema = GenericSchema, Kind = 'list' | 'record'> {
  readonly name: string;
  readonly route: RouteName;
  readonly schema: Schema;
  /** What the service returns for one object. */
  readonly shape: Kind;
  readonly getRequest: (objectId: string) => RequestOptions;
}

type Failure = 'forbidden' | 'temporary';

/** How often an open screen looks for reads to repeat. */
export const REPEAT_INTERVAL = 30_000;

export interface ObjectResourceState<Data> {
  /** By object id; null where the service has nothing for the object. */
  readonly data: Records<Data | null>;
  /** The objects whose latest request failed, and from when on to repeat it. */
  readonly failures: Records<number>;
  /** When the service first refused an object's data. A response ends that. */
  readonly firstRefusals: Records<number>;
  readonly lastFetched: number | null;
}

function createObjectActions<Data>(resourceName: string) {
  return {
    request: defineAction(`${resourceName}/FETCH_REQUEST`, (objectId: string) => ({ objectId })),
    receive: defineAction(
      `${resourceName}/FETCH_RECEIVE`,
      (objectId: string, body: Data | null) => ({
        body,
        lastFetched: Date.now(),
        objectId,
      }),
    ),
    error: defineAction(`${resourceName}/FETCH_ERROR`, (objectId: string, failure: Failure) => ({
      failure,
      objectId,
      time: Date.now(),
    })),
    /** Like `request`, but a failure stays on screen until there is a response. */
    schedule: defineAction(`${resourceName}/FETCH_SCHEDULE`, (objectId: string) => ({ objectId })),
  };
}

export interface ObjectResource<Data>
  extends Slice<ObjectResourceState<Data>>,
    ObjectResourceConfig,
    ReturnType<typeof createObjectActions<Data>> {
  readonly kind: 'objectResource';
  readonly selectData: (state: State) => Records<Data | null>;
  readonly createSelect: (objectId: string) => (state: State) => Data | undefined;
  readonly createSelectStatus: (objectId: string) => (state: State) => LoadStatus;
}

/** Data stays on screen until it is replaced, but "nothing found" ends with the next request. */
const withoutEmpty = <Entry>(data: Records<Entry>, objectId: string): Records<Entry> =>
  Object.hasOwn(data, objectId) && isEmpty(data[objectId]) ? omit(data, objectId) : data;

/**
 * A refusal may have come from a proxy, so a refused read is repeated 1, 2, 4, 8 ... minutes after the
 * first refusal, rounded to REPEAT_INTERVAL.
 */
function getRepeatTime(firstRefusal: number, now: number): number {
  const start = firstRefusal - REPEAT_INTERVAL / 2;
  let wait = 60_000;
  while (start + wait <= now) wait *= 2;
  return start + wait;
}

export const isObjectResource = (slice: Slice): slice is ObjectResource<unknown> =>
  'kind' in slice && slice.kind === 'objectResource';

/**
 * Declares a resource that is requested for one object at a time. A response, even an empty one,
 * replaces the data of its own object only.
 */
export function createObjectResource<Schema extends GenericSchema, Kind extends 'list' | 'record'>({
  cache,
  ...config
}: ObjectResourceConfig<Schema, Kind> & { readonly cache?: boolean }) {
  type Data = { list: readonly RecordOf<Schema>[]; record: RecordOf<Schema> }[Kind];
  const actions = createObjectActions<Data>(config.name);
  const isStoredEntry = (entry: unknown) =>
    entry === null || (config.shape === 'list' ? Array.isArray(entry) : isRecord(entry));

  const slice = defineSlice<ObjectResourceState<Data>>({
    name: config.name,
    initialState: { data: {}, failures: {}, firstRefusals: {}, lastFetched: null },
    handlers: (on) => [
      on(actions.request, (state, { objectId }) => ({
        ...state,
        data: withoutEmpty(state.data, objectId),
        failures: omit(state.failures, objectId),
      })),
      on(actions.receive, (state, { body, lastFetched, objectId }) => ({
        data: { ...state.data, [objectId]: body },
        failures: omit(state.failures, objectId),
        firstRefusals: omit(state.firstRefusals, objectId),
        lastFetched,
      })),
      on(actions.error, (state, { failure, objectId, time }) => {
        if (failure === 'temporary') {
          return {
            ...state,
            data: withoutEmpty(state.data, objectId),
            failures: { ...state.failures, [objectId]: time },
          };
        }
        const firstRefusal = state.firstRefusals[objectId] ?? time;
        return {
          ...state,
          data: omit(state.data, objectId),
          failures: { ...state.failures, [objectId]: getRepeatTime(firstRefusal, time) },
          firstRefusals: { ...state.firstRefusals, [objectId]: firstRefusal },
        };
      }),
    ],
    cache: cache
      ? {
          scope: 'account',
          toStored: ({ data, lastFetched }) => ({ data, lastFetched }),
          isValid: ({ data }) => isRecord(data) && Object.values(data).every(isStoredEntry),
        }
      : undefined,
  });

  const resource: ObjectResource<Data> = {
    ...config,
    ...slice,
    ...actions,
    kind: 'objectResource',
    selectData: (state) => slice.select(state).data,
    createSelect: (objectId) => (state) => slice.select(state).data[objectId] ?? undefined,
    createSelectStatus: (objectId) => (state) => {
      const { data, failures } = slice.select(state);
      if (Object.hasOwn(data, objectId)) return 'loaded';
      return Object.hasOwn(failures, objectId) ? 'failed' : 'loading';
    },
  };
  return resource;
}
