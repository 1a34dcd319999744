import type { Action } from 'redux';
import { eventChannel, type Task } from 'redux-saga';
import type { Socket } from 'socket.io-client';
import { cancel, delay, fork, put, race, retry, select, take, takeEvery } from 'typed-redux-saga';
import { batchActions } from '@/core/batch';
import { isTestBuild } from '@/core/config';
import { matchAny } from '@/core/defineAction';
import { logger } from '@/core/logger';
import { type Fields, isRecord } from '@/core/records';
import type { RecordChanges } from '@/core/resource/actions';
import { isInFlight } from '@/core/resource/resourceState';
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
  buildSubscription,
  getNewestLastModified,
  LIVE_PROTOCOL,
  type LiveChange,
} from '../model/liveChanges';
import { closeLiveChannel, openLiveChannel, reopenLiveChannel } from '../state/liveChannel';
import { refreshLoadedResources, repeatFailedReads } from './refresh';

/** Changes are collected for this long, so that a busy fleet rarely re-renders the screens. */
const MERGE_WINDOW = isTestBuild() ? 500 : 30_000;

/** Unsubscribing waits this long, so that a brief visit to another tab causes no refetch. */
const NARROWING_DELAY = 60_000;

/**
 * A list that is being read when its subscription begins can have missed only a little. It is read
 * again after this time, because a large fleet is a long download.
 */
const CATCH_UP_DELAY = isTestBuild() ? 5000 : 60_000;

const RETRY_DELAY = 3000;
const LONGEST_RETRY_DELAY = 60_000;

const createSocketChannel = (socket: Socket, names: readonly string[]) =>
  eventChannel<{ readonly name: string; readonly argument: unknown }>((emit) => {
    for (const name of names) socket.on(name, (argument) => emit({ name, argument }));
    return () => {
      for (const name of names) socket.off(name);
    };
  });

function parsePayload(text: unknown): Fields {
  try {
    const payload = isValidString(text) ? JSON.parse(text) : {};
    return isRecord(payload) ? payload : {};
  } catch (error) {
    logger.warn('Live channel: Skipped a message that is not JSON', error);
    return {};
  }
}

function getChangeActions(
  state: State,
  resource: Resource,
  { changes, kind }: LiveChange,
): AnyAction[] {
  const { diff, key = '', live, patch } = resource;
  if (!resource.selectIsReadable(state)) return [];
  if (kind === 'patch') return isRecord(changes) ? [patch(changes as RecordChanges)] : [];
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
    ...(removals.length > 0 ? [patch(Object.fromEntries(removals))] : []),
  ];
}

const selectWanted = (state: State, resources: readonly Resource[]): readonly Resource[] =>
  resources.filter(({ live }) =>
    live?.modules.some((name) => name === selectNavigationModuleName(state)),
  );

const selectBeingRead = (state: State, resources: readonly Resource[]): readonly Resource[] =>
  resources.filter((resource) => isInFlight(resource.select(state)));

/** Follows the lists of the open module until the connection ends. */
function* streamSaga(socket: Socket, resources: readonly Resource[]) {
  const messages = createSocketChannel(socket, [
    LIVE_PROTOCOL.EVENT_DATA,
    LIVE_PROTOCOL.EVENT_PATCH,
  ]);
  let subscribed = yield* select(selectWanted, resources);
  let waiting: LiveChange[] = [];
  let mergeWindow: Task | undefined;

  /** A list that is being read keeps its changes, because the response may predate them. */
  const applyWaiting = function* () {
    const state: State = yield* select();
    const kept: LiveChange[] = [];
    const actions = waiting.flatMap((change) => {
      const resource = subscribed.find(({ name }) => name === change.resourceName);
      if (!resource) return [];
      if (!isInFlight(resource.select(state))) return getChangeActions(state, resource, change);
      kept.push(change);
      return [];
    });
    waiting = kept;
    if (actions.length === 0) return;
    logger.info('Live channel: Applying changes', actions.length);
    yield* put(batchActions(actions));
  };
  /** Reads lists again that may have changed unnoticed before their subscription. */
  const catchUp = function* (missed: readonly Resource[]) {
    const reading = yield* select(selectBeingRead, missed);
    yield* refreshLoadedResources(missed.filter((resource) => !reading.includes(resource)));
    if (reading.length === 0) return;
    for (const { cancelled, error, notModified, receive, select: selectSlice } of reading) {
      // A failed write reports an error, too.
      while (isInFlight(yield* select(selectSlice))) {
        yield* take(matchAny(receive, notModified, error, cancelled));
      }
    }
    yield* delay(CATCH_UP_DELAY);
    const fresh = yield* select(selectBeingRead, reading);
    yield* refreshLoadedResources(
      reading.filter((resource) => subscribed.includes(resource) && !fresh.includes(resource)),
    );
  };
  const applyAfterWindow = function* () {
    while (waiting.length > 0) {
      yield* delay(MERGE_WINDOW);
      yield* applyWaiting();
    }
  };

  try {
    const schedules = buildSubscription(subscribed);
    if (subscribed.length > 0) socket.emit(LIVE_PROTOCOL.COMMAND_CONFIG, schedules);
    socket.emit(LIVE_PROTOCOL.COMMAND_START);
    logger.info('Live channel: Connected with schedules: ', schedules);
    yield* fork(catchUp, subscribed);
    yield* repeatFailedReads(resources);
    yield* takeEvery(moduleNameChanged.match, function* () {
      const wanted = yield* select(selectWanted, resources);
      const missed = wanted.filter((resource) => !subscribed.includes(resource));
      if (missed.length === 0) {
        const { next } = yield* race({
          next: take(moduleNameChanged.match),
          timeout: delay(NARROWING_DELAY),
        });
        if (next) return;
      }
      // If applied after the next read, they would overwrite a fresher response.
      yield* applyWaiting();
      subscribed = wanted;
      socket.emit(LIVE_PROTOCOL.COMMAND_CONFIG, buildSubscription(wanted));
      yield* catchUp(missed);
    });
    while (true) {
      const { argument, name } = yield* take(messages);
      const kind = name === LIVE_PROTOCOL.EVENT_DATA ? 'data' : 'patch';
      for (const [resourceName, changes] of Object.entries(parsePayload(argument))) {
        addLiveChange(waiting, { changes, kind, resourceName });
      }
      if (!mergeWindow?.isRunning()) mergeWindow = yield* fork(applyAfterWindow);
    }
  } finally {
    messages.close();
    yield* applyWaiting();
  }
}

/** Keeps one socket connected until it is cancelled. */
function* connectionSaga(resources: readonly Resource[]) {
  const io = yield* retry(Infinity, RETRY_DELAY, loadSocketClient);
  const authToken = yield* select(selectAuthAccessToken);
  if (!isValidString(authToken)) return;
  const url = yield* select(selectApiRouteSocket);
  const socket = io(url, { forceNew: true, query: { authToken }, transports: ['websocket'] });
  const events = createSocketChannel(socket, ['connect', 'connect_error', 'disconnect']);
  let stream: Task | undefined;
  let retryDelay = RETRY_DELAY;
  try {
    while (true) {
      const { argument, name } = yield* take(events);
      if (stream) yield* cancel(stream);
      if (name === 'connect') {
        stream = yield* fork(streamSaga, socket, resources);
        continue;
      }
      if (name === 'connect_error') {
        logger.warn('Live channel: Unable to connect: ', String(argument));
      }
      if (isAccessTokenExpired(yield* select(selectAuthData))) yield* put(refreshAuthorization());
      // The socket reconnects by itself unless the service has closed or refused the connection.
      if (socket.active) continue;
      yield* delay(retryDelay);
      retryDelay = Math.min(2 * retryDelay, LONGEST_RETRY_DELAY);
      socket.connect();
    }
  } finally {
    events.close();
    socket.close();
  }
}

/** Keeps at most one connection, always with the current token. Resuming the app reopens it. */
export function* liveChannelSaga(resources: readonly Resource[]) {
  const opens = matchAny(openLiveChannel, reopenLiveChannel, receiveAuthToken);
  const closes = matchAny(closeLiveChannel, invalidateToken, appEnteredBackground);
  let connection: Task | undefined;
  while (true) {
    const action = yield* take((next: Action) => opens(next) || closes(next));
    const isOpen = connection?.isRunning();
    if (isOpen ? openLiveChannel.match(action) : receiveAuthToken.match(action)) continue;
    if (connection) yield* cancel(connection);
    connection = opens(action) ? yield* fork(connectionSaga, resources) : undefined;
  }
}
