import type { Task } from 'redux-saga';
import {
  call,
  cancel,
  cancelled,
  fork,
  put,
  race,
  type SagaGenerator,
  select,
  take,
} from 'typed-redux-saga';
import { type ActionOf, defineAction, matchAny } from '@/core/defineAction';
import { logger } from '@/core/logger';
import { isEmpty } from '@/core/records';
import { createActions, pickRequestOptions, type RequestOptions } from '@/core/resource/actions';
import { INITIAL_STATE, type ResourceState } from '@/core/resource/resourceState';
import { isValidString } from '@/core/strings';
import type { State } from '@/core/types';
import { ForbiddenError, SessionEndedError } from '../model/errors';
import { FETCH_HEADERS } from '../model/fetchConstants';
import { isResponseNotModified, type ResponseData } from '../model/http';
import { checkResponseBody, type ExpectedResponse } from '../model/responseShape';
import { invalidateToken } from '../state/auth';
import { type RequestConfig, resolveRequest } from '../state/defineResource';
import { type ApiCall, apiAction, fetchApiAction } from './apiCall';

export interface WriteOptions {
  readonly payload?: unknown;
  readonly routeSuffix?: string | readonly string[];
}

export interface DeleteOptions {
  /** The record to remove from the store. */
  readonly id: string;
  readonly routeSuffix: string | readonly string[];
}

/** How a call ended. The slice has already been updated. */
export type Outcome =
  { readonly body: unknown; readonly error?: never } | { readonly error: unknown };

interface Attempt {
  readonly requestKey?: string;
  /** True once a newer request has taken over, whose fetch state must not be overwritten. */
  readonly isReplaced?: () => boolean;
}

/**
 * The sagas of a resource: `createSagas(addressesResource)`. Each call ends in one action (receive,
 * not modified, diff, patch, error or cancelled) and returns its outcome instead of throwing.
 */
export function createSagas(resource: RequestConfig & ExpectedResponse) {
  const { name, route, isEssential, parameterized, permission, unconditional } = resource;
  const actions = createActions({ resourceName: name });
  const selectSlice = (state: State) => (state[name] as ResourceState | undefined) ?? INITIAL_STATE;
  const repeatAction = defineAction(`${name}/FETCH_REPEAT` as const);
  const readActions = [actions.request, actions.refresh, actions.schedule];

  /** Aborts the call when the calling saga is cancelled. */
  function* runSaga(
    createCall: (signal: AbortSignal) => ApiCall,
    succeed: (response: ResponseData) => SagaGenerator<unknown>,
    { isReplaced, requestKey }: Attempt = {},
  ): SagaGenerator<Outcome> {
    const controller = new AbortController();
    const apiCall = createCall(controller.signal);
    try {
      const response = yield* call(fetchApiAction, apiCall);
      yield* succeed(response);
      return { body: response.body };
    } catch (error) {
      logger.warn(error);
      const isRead = requestKey !== undefined;
      const isForbidden = isRead && !isEssential && error instanceof ForbiddenError;
      if (!(error instanceof SessionEndedError)) {
        yield* put(actions.error(requestKey, isForbidden));
      }
      return { error };
    } finally {
      if (yield* cancelled()) {
        const method = apiCall.method.toUpperCase();
        logger.log(`Fetch: Cancelled running ${method} request for ${route}.`);
        controller.abort();
        if (!isReplaced?.()) yield* put(actions.cancelled());
      }
    }
  }

  /** Not `yield* runSaga()`, after which a cancelled caller would go on. */
  const run = (...args: Parameters<typeof runSaga>) => call(() => runSaga(...args));

  /** Reads the resource. The ETag is sent only if the stored data has the same request key. */
  function* requestSaga(
    request: RequestOptions = {},
    isReplaced?: () => boolean,
  ): SagaGenerator<Outcome> {
    const state: State = yield* select();
    const { query, requestKey, routeSuffix } = resolveRequest(resource, request, state);
    if (permission?.(state) === false) {
      yield* put(actions.error(requestKey, true));
      return { error: new Error(`No permission to read ${name}`) };
    }
    const { etag, requestKey: storedKey } = selectSlice(state);
    const headers =
      !unconditional && storedKey === requestKey && isValidString(etag)
        ? { [FETCH_HEADERS.IF_NONE_MATCH]: etag }
        : undefined;
    return yield* run(
      (signal) => apiAction.get(route, { headers, query, routeSuffix, signal }),
      function* ({ body, etag: newEtag, lastModified, status }) {
        if (isResponseNotModified(status)) {
          yield* put(actions.notModified());
          return;
        }
        checkResponseBody(resource, body);
        yield* put(actions.receive(body, newEtag, lastModified, requestKey));
      },
      { isReplaced, requestKey },
    );
  }

  /**
   * Fetches one record, or the few that `request` selects, without storing it. A write restarts the
   * request, whose response may predate the write.
   */
  function* fetchRecord(request: RequestOptions): SagaGenerator<unknown> {
    while (true) {
      const controller = new AbortController();
      const apiCall = apiAction.get(route, { ...request, signal: controller.signal });
      try {
        const { response } = yield* race({
          response: call(fetchApiAction, apiCall),
          write: take(repeatAction.match),
        });
        if (response) return response.body;
      } finally {
        controller.abort();
      }
    }
  }

  /** Call after a write: restarts the reads in flight, whose responses may predate the write. */
  function* repeatReading(): SagaGenerator<void> {
    yield* put(repeatAction());
  }

  const createWriteSaga = (method: 'post' | 'put') =>
    function* writeSaga({ payload, routeSuffix }: WriteOptions): SagaGenerator<Outcome> {
      return yield* run(
        (signal) => apiAction[method](route, { expectsJson: true, payload, routeSuffix, signal }),
        function* ({ body, lastModified }) {
          yield* put(actions.diff(isEmpty(body) ? [] : body, lastModified));
          yield* repeatReading();
        },
      );
    };

  function* deleteSaga({ id, routeSuffix }: DeleteOptions): SagaGenerator<Outcome> {
    return yield* run(
      (signal) => apiAction.delete(route, { routeSuffix, signal }),
      function* () {
        yield* put(actions.patch({ [id]: null }));
        yield* repeatReading();
      },
    );
  }

  type ReadAction = ActionOf<(typeof readActions)[number]>;

  /** `undefined` if the action calls for no request. */
  function getRequest(state: State, action: ReadAction): RequestOptions | undefined {
    const isTick = actions.schedule.match(action);
    if (isTick && permission?.(state) === false) return undefined;
    if (parameterized) return selectSlice(state).lastRequest;
    return isTick ? {} : pickRequestOptions(action);
  }

  /**
   * Handles requests, refreshes and polls, of which only one runs at a time. A request for what is
   * being read joins that read, and so does a tick. A refresh restarts it, because the system cuts
   * the connections of a suspended app, and so does a write, which the response may predate. Signing
   * out ends it: the next session, even of the same user, starts without data, so a 304 is no use.
   */
  function* resourceSaga(): SagaGenerator<void> {
    let reading: { action: ReadAction; key: string; task: Task } | undefined;
    let isReplacing = false;
    while (true) {
      const next = yield* take(matchAny(...readActions, repeatAction, invalidateToken));
      if (invalidateToken.match(next)) {
        if (reading) yield* cancel(reading.task);
        continue;
      }
      const running = reading?.task.isRunning() ? reading : undefined;
      const action = repeatAction.match(next) ? running?.action : next;
      if (!action || (running && actions.schedule.match(next))) continue;
      const state: State = yield* select();
      const request = getRequest(state, action);
      if (!request) continue;
      const key = resolveRequest(resource, request, state).requestKey;
      if (running?.key === key && actions.request.match(next)) continue;
      if (actions.schedule.match(action)) yield* put(actions.tickSent());
      isReplacing = true;
      if (reading) yield* cancel(reading.task);
      isReplacing = false;
      reading = { action, key, task: yield* fork(requestSaga, request, () => isReplacing) };
    }
  }

  return {
    requestSaga,
    fetchRecord,
    postSaga: createWriteSaga('post'),
    putSaga: createWriteSaga('put'),
    deleteSaga,
    repeatReading,
    resourceSaga,
  };
}
