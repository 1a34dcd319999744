import type { Task } from 'redux-saga';
import {
  call,
  cancel,
  cancelled,
  fork,
  put,
  type SagaGenerator,
  select,
  take,
} from 'typed-redux-saga';
import type { GenericSchema } from 'valibot';
import { logger } from '@/core/logger';
import { isEmpty } from '@/core/records';
import {
  createActions,
  createActionTypes,
  createResponseDiff,
  type Query,
  type RequestOptions,
} from '@/core/resource/actions';
import type { ResourceState } from '@/core/resource/resourceState';
import { createSelectors } from '@/core/resource/selectors';
import { isValidString } from '@/core/strings';
import type { State } from '@/core/types';
import { warnAboutSchemaMismatches } from '@/vocabulary/check';
import { SessionEndedError } from '../model/errors';
import { FETCH_HEADERS } from '../model/fetchConstants';
import { isResponseNotModified, type ResponseData } from '../model/http';
import type { RouteName } from '../model/routes';
import { type ApiCall, type ApiCallOptions, apiAction, fetchApiAction } from './apiCall';

export interface SagasOptions<Data> {
  readonly resourceName: string;
  readonly route: RouteName;
  /** The query of every plain request; a function works it out when the request is made. */
  readonly query?: Query | ((state: State) => Query);
  /** Further call options of every read. */
  readonly fetchOptions?: Partial<ApiCallOptions>;
  readonly initialState?: ResourceState<Data>;
  /** The shape of the answer's records, checked in development builds. */
  readonly schema?: GenericSchema;
}

export interface WriteOptions {
  readonly payload?: unknown;
  readonly routeSuffix?: string | readonly string[];
}

export interface DeleteOptions {
  /** The record that leaves the store. */
  readonly id: string;
  readonly routeSuffix: string | readonly string[];
}

interface ReadRequest extends RequestOptions {
  readonly type: string;
}

/** How a call of the resource ended; the slice has been told already. */
export type Outcome =
  { readonly body: unknown; readonly error?: never } | { readonly error: unknown };

/**
 * The workflows of one REST resource: each ends in exactly one of the resource's actions (receive,
 * not modified, diff, patch, error, cancelled) and hands its outcome to the caller.
 */
export function createSagas<Data = unknown>({
  resourceName,
  route,
  query: defaultQuery,
  fetchOptions,
  initialState,
  schema,
}: SagasOptions<Data>) {
  const actions = createActions({ resourceName });
  const types = createActionTypes({ resourceName });
  const selectors = createSelectors<Data>({ resourceName, initialState });

  let reading: { readonly request: ReadRequest; readonly task: Task } | undefined;
  /** Set while a run gives way to a newer one, whose fetch state must not be overwritten. */
  let isReplacing = false;

  /** Makes a call that ends with its caller, and reports failure and cancellation to the slice. */
  function* run(
    createCall: (signal: AbortSignal) => ApiCall,
    succeed: (response: ResponseData) => SagaGenerator<unknown>,
  ): SagaGenerator<Outcome> {
    const controller = new AbortController();
    const apiCall = createCall(controller.signal);
    try {
      const response = yield* call(fetchApiAction, apiCall);
      yield* succeed(response);
      return { body: response.body };
    } catch (error) {
      logger.warn(error);
      if (!(error instanceof SessionEndedError)) yield* put(actions.errorAction());
      return { error };
    } finally {
      if (yield* cancelled()) {
        const method = apiCall.method.toUpperCase();
        logger.log(`Fetch: Cancelled running ${method} request for ${route}.`);
        controller.abort();
        if (!isReplacing) yield* put(actions.cancelledAction());
      }
    }
  }

  /** Reads the resource, comparing with what the store holds of the same question. */
  function* requestSaga(request: RequestOptions = {}): SagaGenerator<Outcome> {
    const state = yield* select();
    const query =
      request.query ?? (typeof defaultQuery === 'function' ? defaultQuery(state) : defaultQuery);
    const question = request.question ?? JSON.stringify([request.routeSuffix, query]);
    const etag = selectors.selectorForResourceEtag(state);
    const isSameQuestion = selectors.selectorForResourceQuestion(state) === question;
    const headers = {
      ...(isSameQuestion && isValidString(etag) && { [FETCH_HEADERS.IF_NONE_MATCH]: etag }),
      ...fetchOptions?.headers,
    };
    return yield* run(
      (signal) =>
        apiAction.get(route, {
          routeSuffix: request.routeSuffix,
          query,
          signal,
          ...fetchOptions,
          headers,
        }),
      function* ({ body, etag: newEtag, lastModified, status }) {
        if (isResponseNotModified(status)) {
          yield* put(actions.notModifiedAction());
          return;
        }
        if (schema) warnAboutSchemaMismatches(schema, resourceName, body);
        yield* put(actions.receiveAction(body, newEtag, lastModified, question));
      },
    );
  }

  /** An answer that is on its way may not know yet what was written: it is asked for again. */
  function* repeatReading(): SagaGenerator<void> {
    if (reading?.task.isRunning()) yield* put(reading.request);
  }

  const createWriteSaga = (method: 'post' | 'put' | 'patch') =>
    function* writeSaga({ payload, routeSuffix }: WriteOptions): SagaGenerator<Outcome> {
      return yield* run(
        (signal) => apiAction[method](route, { expectsJson: true, payload, routeSuffix, signal }),
        function* ({ body, lastModified }) {
          const diff = isEmpty(body) ? {} : createResponseDiff(resourceName, body);
          yield* put(actions.diffAction(diff, lastModified));
          yield* repeatReading();
        },
      );
    };

  function* deleteSaga({ id, routeSuffix }: DeleteOptions): SagaGenerator<Outcome> {
    return yield* run(
      (signal) => apiAction.delete(route, { routeSuffix, signal }),
      function* () {
        yield* put(actions.patchAction({ [resourceName]: { [id]: null } }));
        yield* repeatReading();
      },
    );
  }

  /** Runs one request at a time, the newest, so that no older answer lands after a newer one. */
  function* answer(actionTypes: string[]): SagaGenerator<void> {
    while (true) {
      const request = yield* take<ReadRequest>(actionTypes);
      isReplacing = true;
      if (reading) yield* cancel(reading.task);
      isReplacing = false;
      reading = { request, task: yield* fork(requestSaga, request) };
    }
  }

  /** Answers requests and refreshes. */
  const resourceSaga = () => answer([types.actionTypeRequest, types.actionTypeRefresh]);
  /** The same for a resource that is polled. */
  const polledResourceSaga = () =>
    answer([types.actionTypeRequest, types.actionTypeRefresh, types.actionTypeSchedule]);

  return {
    requestSaga,
    postSaga: createWriteSaga('post'),
    putSaga: createWriteSaga('put'),
    patchSaga: createWriteSaga('patch'),
    deleteSaga,
    repeatReading,
    resourceSaga,
    polledResourceSaga,
  };
}
