import { eventChannel, type Task } from 'redux-saga';
import type { Socket } from 'socket.io-client';
import { call, delay, fork, put, race, retry, select, take, takeLatest } from 'typed-redux-saga';
import { batchActions } from '@/core/batch';
import { isTestBuild } from '@/core/config';
import { matchAny } from '@/core/defineAction';
import { logger } from '@/core/logger';
import { type Fields, isEqual } from '@/core/records';
import { appEnteredBackground } from '@/core/state/app';
import { isValidString } from '@/core/strings';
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
  changesMissed,
  closeLiveChannel,
  openLiveChannel,
  reopenLiveChannel,
  selectSubscribed,
  subscriptionChanged,
} from '../state/liveChannel';
import { addChanges, type LiveQueue, takeActions } from '../state/liveQueue';
import { repeatFailedReads } from './refresh';

/** Changes are collected for this long, so that a busy fleet rarely re-renders the screens. */
const MERGE_WINDOW = isTestBuild() ? 500 : 30_000;

/** Unsubscribing waits this long, so that a brief visit to another tab causes no refetch. */
const NARROWING_DELAY = 60_000;

const RETRY_DELAY = 3000;
const LONGEST_RETRY_DELAY = 60_000;

const createSocketChannel = (socket: Socket, names: readonly string[]) =>
  eventChannel<{ readonly name: string; readonly argument: unknown }>((emit) => {
    for (const name of names) socket.on(name, (argument) => emit({ name, argument }));
    return () => {
      for (const name of names) socket.off(name);
    };
  });

function parseMessage(text: unknown): Fields {
  try {
    return Object(JSON.parse(String(text)));
  } catch (error) {
    logger.warn('Live channel: Skipped a message that is not JSON', error);
    return {};
  }
}

function* applyChanges(queue: LiveQueue) {
  const actions = takeActions(queue, yield* select());
  if (actions.length > 0) yield* put(batchActions(actions));
}

function* applyAfterWindow(queue: LiveQueue) {
  // A list that is being read keeps its changes for the next window.
  while (queue.size > 0) {
    yield* delay(MERGE_WINDOW);
    yield* applyChanges(queue);
  }
}

/** Subscribes to the lists of the open module. */
function* subscribeSaga(socket: Socket, resources: readonly Resource[], queue: LiveQueue) {
  const moduleName = yield* select(selectNavigationModuleName);
  const wanted = resources
    .filter(({ live }) => live?.modules.some((name) => name === moduleName))
    .map(({ name }) => name);
  const subscribed = yield* select(selectSubscribed);
  if (isEqual(wanted, subscribed)) return;
  const missed = wanted.filter((name) => !subscribed.includes(name));
  if (missed.length === 0) yield* delay(NARROWING_DELAY);
  // If applied after the next read, they would overwrite a fresher response.
  yield* applyChanges(queue);
  socket.emit('push::config', Object.fromEntries(wanted.map((name) => [name, `/${name}`])));
  yield* put(subscriptionChanged(wanted));
  if (missed.length > 0) yield* put(changesMissed(missed));
}

/** Follows the lists of the open module until the connection ends. */
function* streamSaga(socket: Socket, resources: readonly Resource[]) {
  const messages = createSocketChannel(socket, ['push::data', 'push::patch']);
  const queue: LiveQueue = new Map();
  let mergeWindow: Task | undefined;
  try {
    yield* subscribeSaga(socket, resources, queue);
    socket.emit('push::start');
    yield* repeatFailedReads(resources);
    yield* takeLatest(moduleNameChanged.match, subscribeSaga, socket, resources, queue);
    while (true) {
      const message = parseMessage((yield* take(messages)).argument);
      for (const resource of resources) addChanges(queue, resource, message[resource.name]);
      if (!mergeWindow?.isRunning()) mergeWindow = yield* fork(applyAfterWindow, queue);
    }
  } finally {
    messages.close();
    yield* applyChanges(queue);
    yield* put(subscriptionChanged([]));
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
  let retryDelay = RETRY_DELAY;
  try {
    while (true) {
      const { argument, name } = yield* take(events);
      if (name === 'connect') {
        const connectedAt = performance.now();
        yield* race([call(streamSaga, socket, resources), take(events)]);
        if (performance.now() - connectedAt > LONGEST_RETRY_DELAY) retryDelay = RETRY_DELAY;
      } else {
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

/** Keeps one connection at most, always with the current token. Resuming the app replaces it. */
export function* liveChannelSaga(resources: readonly Resource[]) {
  let isReplaced = false;
  while (true) {
    if (!isReplaced) yield* take(matchAny(openLiveChannel, reopenLiveChannel));
    const { replacement } = yield* race({
      connection: call(connectionSaga, resources),
      end: take(matchAny(closeLiveChannel, invalidateToken, appEnteredBackground)),
      replacement: take(matchAny(reopenLiveChannel, receiveAuthToken)),
    });
    isReplaced = Boolean(replacement);
  }
}
