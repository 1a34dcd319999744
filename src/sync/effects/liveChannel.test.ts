import { toReducers } from '@/core/defineSlice';
import { driversReducer } from '@/drivers/state/drivers';
import { moduleNameChanged, navigationSlice } from '@/navigation/state/navigation';
import { createFeatureStore } from '@/testing/testFeature';
import { createTestStore } from '@/testing/testService';
import { initiatePush, refreshPush, stopPush } from '../state/liveChannel';
import { pushSaga } from './liveChannel';

type Store = ReturnType<typeof createTestStore>['store'];
type Handler = (argument?: unknown) => void;

class MockSocket {
  readonly handlers: Record<string, Handler> = {};
  readonly sent: unknown[][] = [];
  connected = false;
  on(name: string, handler: Handler) {
    this.handlers[name] = handler;
  }
  emit(...message: unknown[]) {
    this.sent.push(message);
  }
  close = jest.fn();
  receive(name: string, argument?: unknown) {
    if (name === 'connect') this.connected = true;
    this.handlers[name]?.(typeof argument === 'object' ? JSON.stringify(argument) : argument);
  }
}

const mockSockets: MockSocket[] = [];
jest.mock('socket.io-client', () => ({
  io: () => mockSockets[mockSockets.push(new MockSocket()) - 1],
}));

const WINDOW = 30_000;
const getThings = (store: { getState: () => unknown }) =>
  (store.getState() as { things: { data: unknown } }).things.data;

beforeEach(() => {
  jest.useFakeTimers();
  mockSockets.length = 0;
});

function open() {
  const { actions, run, store } = createTestStore();
  run(pushSaga);
  store.dispatch(initiatePush());
  const socket = mockSockets[0] as MockSocket;
  socket.receive('connect');
  return { actions, socket, store };
}

test('changes of one window are applied together, in the order in which they came', async () => {
  const { actions, socket, store } = open();
  socket.receive('push::patch', { things: { '1': { speed: 10 } } });
  socket.receive('push::data', { things: [{ speed: 20, thingId: '1' }, { thingId: '2' }] });
  socket.receive('push::patch', '{"things": half');
  socket.receive('push::patch', { things: { '1': { speed: 30 }, '2': null } });
  const before = actions.length;
  await jest.advanceTimersByTimeAsync(WINDOW);
  expect(getThings(store)).toEqual({ '1': { speed: 30, thingId: '1' } });
  expect(actions).toHaveLength(before + 1);
});

test('the service is told what the module shows, again after each change of module', () => {
  const { socket, store } = open();
  expect(socket.sent).toEqual([['push::start']]);
  store.dispatch(moduleNameChanged('messages'));
  expect(socket.sent).toHaveLength(2);
});

test('a closed channel delivers nothing more, and a second opening makes no second connection', async () => {
  const { socket, store } = open();
  store.dispatch(initiatePush());
  expect(mockSockets).toHaveLength(1);
  store.dispatch(stopPush());
  expect(socket.close).toHaveBeenCalled();
  socket.receive('push::patch', { things: { '1': { speed: 10 } } });
  await jest.advanceTimersByTimeAsync(WINDOW);
  expect(getThings(store)).toEqual({});
});

test.each([
  ['a new token opens another connection', (store: Store) => store.dispatch(refreshPush())],
  ['the connection breaks', (_: Store, socket: MockSocket) => socket.receive('disconnect')],
])('what has come is applied at once when %s', async (_, end) => {
  const { socket, store } = open();
  socket.receive('push::patch', { things: { '1': { speed: 10 } } });
  end(store, socket);
  expect(getThings(store)).toEqual({ '1': { speed: 10 } });
  // An answer to a question asked since is fresher.
  store.dispatch({ type: 'things/FETCH_RECEIVE', body: [{ speed: 20, thingId: '1' }] });
  await jest.advanceTimersByTimeAsync(WINDOW);
  expect(getThings(store)).toEqual({ '1': { speed: 20, thingId: '1' } });
});

test('what was changed while nobody listened is asked for, and nothing at the first connection', async () => {
  const store = createFeatureStore(
    { ...driversReducer, ...toReducers([navigationSlice]) },
    pushSaga,
  );
  const asksAfter = (...happenings: (() => void)[]) => {
    store.dispatch({ type: 'drivers/FETCH_RECEIVE', body: [] });
    for (const happen of happenings) happen();
    return (store.getState() as { drivers: { fetchState: string } }).drivers.fetchState;
  };
  const go = (moduleName: string) => () => store.dispatch(moduleNameChanged(moduleName));
  const open = (opening: { type: string }) => () => {
    store.dispatch(opening);
    mockSockets.at(-1)?.receive('connect');
  };
  expect(asksAfter(go('objects'), open(initiatePush()))).toBe('resolved');
  expect(asksAfter(go('map'))).toBe('resolved');
  expect(asksAfter(go('settings'), go('objects'))).toBe('resolved');
  go('settings')();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(asksAfter(go('objects'))).toBe('refreshing');
  mockSockets.at(-1)?.receive('disconnect');
  expect(asksAfter(open(refreshPush()))).toBe('refreshing');
  // Whoever opens a closed channel asks for everything himself.
  store.dispatch(stopPush());
  expect(asksAfter(open(refreshPush()))).toBe('resolved');
});
