import { fork } from 'typed-redux-saga';
import { subscribe } from '@/core/eventBus';
import { moduleNameChanged, navigationSlice } from '@/navigation/state/navigation';
import { invalidateToken, receiveAuthToken } from '@/server/state/auth';
import { defineResource } from '@/server/state/defineResource';
import { createFeatureStore } from '@/testing/testFeature';
import { createTestStore, thingPropType } from '@/testing/testService';
import { REFRESH_OPEN_RECORD } from '../model/topics';
import { closeLiveChannel, liveChannelSlice, openLiveChannel } from '../state/liveChannel';
import { liveChannelSaga } from './liveChannel';
import { missedChangesSaga } from './missedChanges';

type Handler = (argument?: unknown) => void;

class MockSocket {
  readonly handlers: Record<string, Handler> = {};
  readonly sent: unknown[][] = [];
  active = true;
  on(name: string, handler: Handler) {
    this.handlers[name] = handler;
  }
  off(name: string) {
    delete this.handlers[name];
  }
  emit(...message: unknown[]) {
    this.sent.push(message);
  }
  close = jest.fn();
  connect = jest.fn();
  receive(name: string, argument?: unknown) {
    this.handlers[name]?.(typeof argument === 'object' ? JSON.stringify(argument) : argument);
  }
}

const mockSockets: MockSocket[] = [];
jest.mock('socket.io-client', () => ({
  io: () => mockSockets[mockSockets.push(new MockSocket()) - 1],
}));

const WINDOW = 30_000;
const { tokens } = createTestStore();

const common = {
  key: 'thingId',
  schema: thingPropType,
  route: 'objects',
  customSaga: true,
} as const;
const items = defineResource({ ...common, name: 'items', live: { modules: ['map', 'objects'] } });
const others = defineResource({ ...common, name: 'others', live: { modules: ['drivers'] } });
const named = defineResource({
  ...common,
  name: 'named',
  parameterized: true,
  live: { modules: ['map'], accepts: ({ name }, { query }) => name === query?.name },
});

let store: ReturnType<typeof createFeatureStore>;
const getItems = () => items.selectData(store.getState());

beforeEach(() => {
  jest.useFakeTimers();
  mockSockets.length = 0;
  const resources = [items, others, named];
  store = createFeatureStore([liveChannelSlice, navigationSlice, ...resources], function* () {
    yield* fork(missedChangesSaga, resources);
    yield* liveChannelSaga(resources);
  });
  store.dispatch(moduleNameChanged('map'));
});

function open() {
  store.dispatch(openLiveChannel());
  const socket = mockSockets.at(-1) as MockSocket;
  socket.receive('connect');
  return socket;
}

test('the changes of one window are applied at once, in their order of arrival', async () => {
  const socket = open();
  socket.receive('push::patch', { items: { '1': { speed: 10 } } });
  socket.receive('push::data', { items: [{ speed: 20, thingId: '1' }, { thingId: '2' }] });
  socket.receive('push::patch', '{"items": half');
  socket.receive('push::patch', { items: { '1': { speed: 30 }, '2': null } });
  const seen: unknown[] = [];
  store.subscribe(() => seen.push(getItems()));
  await jest.advanceTimersByTimeAsync(WINDOW);
  expect(seen).toEqual([{ '1': { speed: 30, thingId: '1' } }]);
});

test('subscribes to the resources of the current module and ignores any other', async () => {
  const socket = open();
  socket.receive('push::data', { others: [{ thingId: '1' }] });
  await jest.advanceTimersByTimeAsync(WINDOW);
  expect(others.selectData(store.getState())).toEqual({});
  store.dispatch(moduleNameChanged('drivers'));
  expect(socket.sent).toEqual([
    ['push::config', { named: '/named', items: '/items' }],
    ['push::start'],
    ['push::config', { others: '/others' }],
  ]);
});

test('records outside the stored request are kept out of the slice', async () => {
  const socket = open();
  await jest.advanceTimersByTimeAsync(0);
  store.dispatch(named.request({ query: { name: 'a' } }));
  store.dispatch(named.receive([{ name: 'a', thingId: 'renamed' }], null, null, 'key'));
  store.dispatch(named.request({ query: { name: 'b' } }));
  store.dispatch(named.error('other key'));
  socket.receive('push::data', {
    named: [
      { name: 'a', thingId: 'own' },
      { name: 'b', thingId: 'other' },
      { name: 'b', thingId: 'renamed' },
    ],
  });
  socket.receive('push::patch', { named: { other: { speed: 1 }, own: { speed: 2 } } });
  await jest.advanceTimersByTimeAsync(WINDOW);
  expect(named.selectData(store.getState())).toEqual({
    own: { name: 'a', speed: 2, thingId: 'own' },
  });
});

test.each([closeLiveChannel(), invalidateToken()])(
  '$type closes the channel, and a new token does not reopen it',
  async (closing) => {
    const socket = open();
    store.dispatch(openLiveChannel());
    store.dispatch(closing);
    store.dispatch(receiveAuthToken(tokens));
    expect(mockSockets).toHaveLength(1);
    expect(socket.close).toHaveBeenCalled();
    socket.receive('push::patch', { items: { '1': { speed: 10 } } });
    await jest.advanceTimersByTimeAsync(WINDOW);
    expect(getItems()).toEqual({});
  },
);

test.each([
  ['a new token replaces the connection', () => store.dispatch(receiveAuthToken(tokens)), 2],
  ['the connection breaks', () => mockSockets[0]?.receive('disconnect'), 1],
  ['another module opens', () => store.dispatch(moduleNameChanged('drivers')), 1],
])('queued changes are applied at once when %s', async (_, end, socketCount) => {
  open().receive('push::patch', { items: { '1': { speed: 10 } } });
  end();
  expect(mockSockets).toHaveLength(socketCount);
  expect(getItems()).toEqual({ '1': { speed: 10 } });
  // A later response is fresher and must stay.
  store.dispatch(items.receive([{ speed: 20, thingId: '1' }]));
  await jest.advanceTimersByTimeAsync(WINDOW);
  expect(getItems()).toEqual({ '1': { speed: 20, thingId: '1' } });
});

test('lists are read again after any gap, but not after a brief visit to another tab', async () => {
  const getFetchState = () => items.select(store.getState()).fetchState;
  const refetchesAfter = async (...steps: (() => void)[]) => {
    store.dispatch(items.receive([]));
    for (const step of steps) step();
    await jest.advanceTimersByTimeAsync(0);
    return getFetchState() === 'refreshing';
  };
  const go = (name: Parameters<typeof moduleNameChanged>[0]) => () =>
    store.dispatch(moduleNameChanged(name));
  store.dispatch(items.request());
  open();
  await jest.advanceTimersByTimeAsync(0);
  // A large download is completed, and not repeated at once.
  expect(getFetchState()).toBe('fetching');
  expect(await refetchesAfter()).toBe(false);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(getFetchState()).toBe('refreshing');
  expect(await refetchesAfter(go('objects'))).toBe(false);
  expect(await refetchesAfter(go('settings'), go('objects'))).toBe(false);
  go('settings')();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await refetchesAfter(go('objects'))).toBe(true);
});

test('a read that breaks off after the channel has connected is repeated at once, but only once', async () => {
  const getFetchState = () => items.select(store.getState()).fetchState;
  store.dispatch(items.request());
  open();
  await jest.advanceTimersByTimeAsync(20_000);
  store.dispatch(items.error('key'));
  await jest.advanceTimersByTimeAsync(0);
  expect(getFetchState()).toBe('refreshing');
  store.dispatch(items.error('key'));
  await jest.advanceTimersByTimeAsync(600_000);
  expect(getFetchState()).toBe('rejected');
});

test('however often the connection breaks, data is read again once a minute, and after the last gap', async () => {
  store.dispatch(items.receive([]));
  const readTimes: number[] = [];
  store.subscribe(() => {
    if (items.select(store.getState()).fetchState !== 'refreshing') return;
    readTimes.push(Date.now());
    store.dispatch(items.receive([]));
  });
  const refreshOpenRecord = jest.fn();
  subscribe(REFRESH_OPEN_RECORD, refreshOpenRecord);
  const start = Date.now();
  const socket = open();
  for (let second = 0; second < 130; second += 10) {
    await jest.advanceTimersByTimeAsync(10_000);
    socket.receive('disconnect');
    socket.receive('connect');
  }
  await jest.advanceTimersByTimeAsync(600_000);
  expect(readTimes.map((time) => (time - start) / 60_000)).toEqual([0, 1 / 6, 1, 2, 3]);
  expect(refreshOpenRecord).toHaveBeenCalledTimes(4);
});

test('the pause before a new connection grows until one has lasted', async () => {
  const socket = open();
  socket.active = false;
  const connectsAfter = async (event: string, seconds: number) => {
    socket.connect.mockClear();
    socket.receive(event);
    await jest.advanceTimersByTimeAsync(seconds * 1000 - 1);
    expect(socket.connect).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    expect(socket.connect).toHaveBeenCalled();
  };
  await connectsAfter('disconnect', 3);
  await connectsAfter('connect_error', 6);
  socket.receive('connect');
  await connectsAfter('disconnect', 12);
  socket.receive('connect');
  await jest.advanceTimersByTimeAsync(90_000);
  await connectsAfter('disconnect', 3);
});
