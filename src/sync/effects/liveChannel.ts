import { eventChannel, type Task } from 'redux-saga';
import { io, type Socket } from 'socket.io-client';
import {
  cancel,
  delay,
  fork,
  put,
  type SagaGenerator,
  select,
  take,
  takeLatest,
} from 'typed-redux-saga';
import { batchActions } from '@/core/batch';
import { isTest } from '@/core/config';
import { logger } from '@/core/logger';
import { isEmpty, isRecord } from '@/core/records';
import { createActions } from '@/core/resource/actions';
import { appEnteredBackground } from '@/core/state/app';
import { isValidString } from '@/core/strings';
import type { AnyAction } from '@/core/types';
import { moduleNameChanged, selectNavigationModuleName } from '@/navigation/state/navigation';
import { isAccessTokenExpired } from '@/server/model/tokens';
import { selectApiRouteSocket } from '@/server/state/api';
import { refreshAuthorization, selectAuthAccessToken, selectAuthData } from '@/server/state/auth';
import { addLiveChange, type LiveChange } from '../model/liveChanges';
import {
  getNewestLastModified,
  getPushSchedulesForModuleName,
  INITIATE_PUSH_SAGA,
  PUSH_PROTOCOL,
  type PushChannelPayload,
  type PushSchedules,
  pushClosed,
  pushOpened,
  REFRESH_PUSH_SAGA,
  STOP_PUSH_SAGA,
} from '../state/liveChannel';
import { refreshLoadedResources } from './refresh';

/** Changes are gathered for so long, so that a busy fleet redraws the screens rarely. */
const MERGE_WINDOW = isTest() ? 500 : 30_000;

/** So long the service goes on telling of what is shown no more: many only look into the settings. */
const NARROWING_DELAY = 60_000;

type ChannelEvent =
  | { readonly name: 'connect' | 'disconnect' }
  | { readonly name: 'connect_error'; readonly error: Error }
  | { readonly name: 'data' | 'patch'; readonly text: unknown };

const createSocketChannel = (socket: Socket) =>
  eventChannel<ChannelEvent>((emit) => {
    socket.on('connect', () => emit({ name: 'connect' }));
    socket.on('disconnect', () => emit({ name: 'disconnect' }));
    socket.on('connect_error', (error) => emit({ name: 'connect_error', error }));
    socket.on(PUSH_PROTOCOL.EVENT_DATA, (text) => emit({ name: 'data', text }));
    socket.on(PUSH_PROTOCOL.EVENT_PATCH, (text) => emit({ name: 'patch', text }));
    return () => socket.close();
  });

function parsePayload(text: unknown): PushChannelPayload {
  try {
    const payload = isValidString(text) ? JSON.parse(text) : {};
    return isRecord(payload) ? payload : {};
  } catch (error) {
    logger.warn('Push: Skipped a message that is no JSON', error);
    return {};
  }
}

/** The action that lays a change over the slice of its resource. */
function createChangeAction({ changes, kind, resourceName }: LiveChange): AnyAction {
  const { diffAction, patchAction } = createActions({ resourceName });
  return kind === 'data'
    ? diffAction(changes, getNewestLastModified(changes))
    : patchAction({ [resourceName]: changes });
}

/** What the current module wants to be told. */
function* selectSchedules(): SagaGenerator<PushSchedules> {
  return getPushSchedulesForModuleName(yield* select(selectNavigationModuleName));
}

/** What the connections between an opening and a closing of the channel share. */
interface Stream {
  /** What the service has told of last. Whatever else is shown again may have changed since. */
  told?: PushSchedules;
}

/** One connection, from its opening until it is cancelled; it reconnects by itself. */
function* connectionSaga(stream: Stream) {
  const authToken = yield* select(selectAuthAccessToken);
  if (!isValidString(authToken)) return;
  const url = yield* select(selectApiRouteSocket);
  const socket = io(url, { forceNew: true, query: { authToken }, transports: ['websocket'] });
  const events = createSocketChannel(socket);
  let waiting: LiveChange[] = [];

  const applyWaiting = function* () {
    if (waiting.length === 0) return;
    const actions = waiting.map(createChangeAction);
    waiting = [];
    logger.info('Push: Applying changes', actions.length);
    yield* put(batchActions(actions));
  };
  const applyAfterWindow = function* () {
    yield* delay(MERGE_WINDOW);
    yield* applyWaiting();
  };

  try {
    yield* takeLatest(moduleNameChanged.match, function* () {
      const { told } = stream;
      const schedules = yield* selectSchedules();
      const missed = Object.keys(schedules).filter((name) => !told?.[name]);
      if (told && missed.length === 0) yield* delay(NARROWING_DELAY);
      if (!socket.connected) return;
      socket.emit(PUSH_PROTOCOL.COMMAND_CONFIG, schedules);
      stream.told = schedules;
      if (told) yield* refreshLoadedResources(missed);
    });
    while (true) {
      const event = yield* take(events);
      switch (event.name) {
        case 'connect': {
          yield* put(pushOpened());
          const schedules = yield* selectSchedules();
          if (!isEmpty(schedules)) socket.emit(PUSH_PROTOCOL.COMMAND_CONFIG, schedules);
          socket.emit(PUSH_PROTOCOL.COMMAND_START);
          logger.info('Push: Socket connected with schedules: ', schedules);
          // Nobody heard what has changed since the last connection: it has to be asked for.
          if (stream.told) yield* refreshLoadedResources(Object.keys(schedules));
          if (stream.told || !isEmpty(schedules)) stream.told = schedules;
          break;
        }
        case 'data':
        case 'patch': {
          const isFirst = waiting.length === 0;
          for (const [resourceName, changes] of Object.entries(parsePayload(event.text))) {
            addLiveChange(waiting, { changes, kind: event.name, resourceName });
          }
          if (isFirst && waiting.length > 0) yield* fork(applyAfterWindow);
          break;
        }
        case 'connect_error':
          logger.warn('Push: Unable to connect to push socket: ', event.error.message);
          if (isAccessTokenExpired(yield* select(selectAuthData)))
            yield* put(refreshAuthorization());
          break;
        case 'disconnect':
          // Applied after the next refresh, they would overwrite fresher answers.
          yield* applyWaiting();
          yield* put(pushClosed());
          if (isAccessTokenExpired(yield* select(selectAuthData)))
            yield* put(refreshAuthorization());
          break;
      }
    }
  } finally {
    events.close();
    // Every new token opens a new connection, which does not tell again what this one has told.
    yield* applyWaiting();
    yield* put(pushClosed());
  }
}

/**
 * Keeps at most one connection, always with the current token. When the app or the network comes
 * back, the refresh of all data opens it anew.
 */
export function* pushSaga() {
  let connection: Task | undefined;
  let stream: Stream = {};
  while (true) {
    const { type } = yield* take<AnyAction>([
      INITIATE_PUSH_SAGA,
      REFRESH_PUSH_SAGA,
      STOP_PUSH_SAGA,
      appEnteredBackground.match,
    ]);
    if (type === INITIATE_PUSH_SAGA && connection?.isRunning()) continue;
    if (connection) yield* cancel(connection);
    const isOpening = type === INITIATE_PUSH_SAGA || type === REFRESH_PUSH_SAGA;
    if (!isOpening) stream = {};
    connection = isOpening ? yield* fork(connectionSaga, stream) : undefined;
  }
}
