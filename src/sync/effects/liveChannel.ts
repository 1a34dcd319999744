import type { Action } from 'redux';
import { eventChannel, type Task } from 'redux-saga';
import type { Socket } from 'socket.io-client';
import { cancel, delay, fork, put, retry, select, take, takeLatest } from 'typed-redux-saga';
import { batchActions } from '@/core/batch';
import { isTest } from '@/core/config';
import { matchAny } from '@/core/defineAction';
import { logger } from '@/core/logger';
import { type Fields, isRecord } from '@/core/records';
import { appEnteredBackground } from '@/core/state/app';
import { isValidString } from '@/core/strings';
import type { AnyAction, State } from '@/core/types';
import { moduleNameChanged, selectNavigationModuleName } from '@/navigation/state/navigation';
import { loadSocketClient } from '@/platform/socket';
import { isAccessTokenExpired } from '@/server/model/tokens';
import { selectApiRouteSocket } from '@/server/state/api';
import {
  invalidateToken,
  receiveAuthToken,
  refreshAuthorization,
  selectAuthAccessToken,
  selectAuthData,
} from '@/server/state/auth';
import type { Resource } from '@/server/state/defineResource';
import {
  addLiveChange,
  buildPushSchedules,
  getNewestLastModified,
  type LiveChange,
  PUSH_PROTOCOL,
} from '../model/liveChanges';
import { initiatePush, refreshPush, stopPush } from '../state/liveChannel';
import { refreshLoadedResources, repeatFailedReads } from './refresh';

/** Changes are collected for this long, so that a busy fleet rarely re-renders the screens. */
const MERGE_WINDOW = isTest() ? 500 : 30_000;

/** Unsubscribing waits this long, so that a brief visit to another tab causes no refetch. */
const NARROWING_DELAY = 60_000;

const LOAD_RETRY_DELAY = 3000;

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

function parsePayload(text: unknown): Fields {
  try {
    const payload = isValidString(text) ? JSON.parse(text) : {};
    return isRecord(payload) ? payload : {};
  } catch (error) {
    logger.warn('Push: Skipped a message that is not JSON', error);
    return {};
  }
}

function getChangeActions(
  state: State,
  resource: Resource,
  { changes, kind }: LiveChange,
): AnyAction[] {
  const { diff, key = '', live, name, patch, permission } = resource;
  if (permission?.(state) === false) return [];
  if (kind === 'patch') return [patch({ [name]: changes })];
  const records = Array.isArray(changes) ? changes.filter(isRecord) : [];
  if (!live?.accepts) return [diff(records, getNewestLastModified(records))];

  const { dataRequest = {}, requestKey } = resource.select(state);
  if (requestKey === undefined) return [];
  const accepted = new Set(records.filter((record) => live.accepts?.(record, dataRequest, state)));
  // A record can change so that it no longer belongs to the stored request.
  const latest = new Map(records.map((record) => [record[key], record]));
  const removals = [...latest].flatMap(([id, record]) =>
    accepted.has(record) ? [] : [[id, null]],
  );
  return [
    diff([...accepted], getNewestLastModified([...accepted])),
    ...(removals.length > 0 ? [patch({ [name]: Object.fromEntries(removals) })] : []),
  ];
}

const selectWanted = (state: State, resources: readonly Resource[]): readonly Resource[] =>
  resources.filter(({ live }) =>
    live?.modules.some((name) => name === selectNavigationModuleName(state)),
  );

/** Shared by the successive connections between opening and closing the channel. */
interface Stream {
  /** The latest subscription. Any other resource may have missed changes. */
  subscribed?: readonly Resource[];
  /** Whether the latest attempt to connect has failed. */
  isUnreachable?: boolean;
}

/** One connection, until it is cancelled. The socket reconnects by itself. */
function* connectionSaga(resources: readonly Resource[], stream: Stream) {
  const io = yield* retry(Infinity, LOAD_RETRY_DELAY, loadSocketClient);
  const authToken = yield* select(selectAuthAccessToken);
  if (!isValidString(authToken)) return;
  const url = yield* select(selectApiRouteSocket);
  const socket = io(url, { forceNew: true, query: { authToken }, transports: ['websocket'] });
  const events = createSocketChannel(socket);
  let waiting: LiveChange[] = [];

  const applyWaiting = function* () {
    if (waiting.length === 0) return;
    const state: State = yield* select();
    const actions = waiting.flatMap((change) => {
      const resource = resources.find(({ name }) => name === change.resourceName);
      return resource ? getChangeActions(state, resource, change) : [];
    });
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
      const { subscribed } = stream;
      const wanted = yield* select(selectWanted, resources);
      const missed = wanted.filter((resource) => !subscribed?.includes(resource));
      if (subscribed && missed.length === 0) yield* delay(NARROWING_DELAY);
      if (!socket.connected) return;
      socket.emit(PUSH_PROTOCOL.COMMAND_CONFIG, buildPushSchedules(wanted));
      stream.subscribed = wanted;
      if (subscribed && missed.length > 0) yield* refreshLoadedResources(missed);
    });
    while (true) {
      const event = yield* take(events);
      switch (event.name) {
        case 'connect': {
          const wanted = yield* select(selectWanted, resources);
          const schedules = buildPushSchedules(wanted);
          if (wanted.length > 0) socket.emit(PUSH_PROTOCOL.COMMAND_CONFIG, schedules);
          socket.emit(PUSH_PROTOCOL.COMMAND_START);
          logger.info('Push: Socket connected with schedules: ', schedules);
          // Changes since the previous connection were missed. If there was none, this only has the
          // open record read again, because a resume may have tried that too early.
          yield* refreshLoadedResources(stream.subscribed ? wanted : []);
          if (stream.subscribed || wanted.length > 0) stream.subscribed = wanted;
          // Reads are retried for less time than a VPN or a Wi-Fi's sign-in page can take.
          if (stream.isUnreachable) yield* fork(repeatFailedReads, resources);
          stream.isUnreachable = false;
          break;
        }
        case 'data':
        case 'patch': {
          const isFirst = waiting.length === 0;
          for (const [resourceName, changes] of Object.entries(parsePayload(event.text))) {
            if (!stream.subscribed?.some(({ name }) => name === resourceName)) continue;
            addLiveChange(waiting, { changes, kind: event.name, resourceName });
          }
          if (isFirst && waiting.length > 0) yield* fork(applyAfterWindow);
          break;
        }
        case 'connect_error':
          stream.isUnreachable = true;
          logger.warn('Push: Unable to connect to push socket: ', event.error.message);
          if (isAccessTokenExpired(yield* select(selectAuthData)))
            yield* put(refreshAuthorization());
          break;
        case 'disconnect':
          // If applied after the next refresh, they would overwrite fresher responses.
          yield* applyWaiting();
          if (isAccessTokenExpired(yield* select(selectAuthData)))
            yield* put(refreshAuthorization());
          break;
      }
    }
  } finally {
    events.close();
    // The next connection does not resend these changes.
    yield* applyWaiting();
  }
}

/** Keeps at most one connection, always with the current token. Resuming the app reopens it. */
export function* pushSaga(resources: readonly Resource[]) {
  const opens = matchAny(initiatePush, refreshPush, receiveAuthToken);
  const closes = matchAny(stopPush, invalidateToken, appEnteredBackground);
  let connection: Task | undefined;
  let stream: Stream = {};
  while (true) {
    const action = yield* take((next: Action) => opens(next) || closes(next));
    const isOpen = connection?.isRunning();
    if (isOpen ? initiatePush.match(action) : receiveAuthToken.match(action)) continue;
    if (connection) yield* cancel(connection);
    if (closes(action)) stream = {};
    connection = opens(action) ? yield* fork(connectionSaga, resources, stream) : undefined;
  }
}
