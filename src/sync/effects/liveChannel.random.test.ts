import { fork, takeEvery } from 'typed-redux-saga';
import { defineAction } from '@/core/defineAction';
import {
  changeAppStateToActive,
  changeAppStateToBackGround,
  selectAppState,
} from '@/core/state/app';
import {
  moduleNameChanged,
  navigationSlice,
  selectNavigationModuleName,
} from '@/navigation/state/navigation';
import { createSagas } from '@/server/effects/createSagas';
import { receiveAuthToken } from '@/server/state/auth';
import { defineResource, type Resource } from '@/server/state/defineResource';
import { createFeatureStore } from '@/testing/testFeature';
import { createResponse, createTestStore, thingPropType } from '@/testing/testService';
import { liveChannelSlice, openLiveChannel } from '../state/liveChannel';
import { appSaga } from './app';
import { liveChannelSaga } from './liveChannel';
import { missedChangesSaga } from './missedChanges';
import { failedReadsSaga } from './refresh';

// `SEED=7 npx jest liveChannel.random` runs another sequence.
let seed = Number(process.env.SEED ?? 19_000);
const random = (count: number) => {
  seed = (seed * 16807) % 2147483647;
  return seed % count;
};
const pick = <Item>(items: readonly Item[]) => items[random(items.length)] as Item;
const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

const NAMES = ['drivers', 'objects', 'orders'] as const;
type Name = (typeof NAMES)[number];

/** The service's lists. A list's version is its ETag and the latest value of a record in it. */
const lists = { drivers: {}, objects: {}, orders: {} } as Record<Name, Record<string, object>>;
const versions = { drivers: 0, objects: 0, orders: 0 };
let isReachable = true;
let hasFaults = false;

class MockSocket {
  readonly handlers: Record<string, (argument?: unknown) => void> = {};
  active = false;
  connection?: { names: string[] };

  constructor() {
    this.connect();
  }
  on(event: string, handler: () => void) {
    this.handlers[event] = handler;
  }
  off(event: string) {
    delete this.handlers[event];
  }
  connect() {
    this.active = true;
    setTimeout(() => this.shakeHands(), pick([10, 300, 5000]));
  }
  private shakeHands() {
    if (!this.active) return;
    if (isReachable && random(4) > 0) {
      this.connection = { names: [] };
      this.handlers.connect?.();
    } else {
      this.fail('connect_error', isReachable);
    }
  }
  /** The client connects again by itself, unless the service has refused or closed the connection. */
  private fail(event: string, isIntended: boolean) {
    this.close();
    if (!isIntended) this.connect();
    this.handlers[event]?.();
  }
  drop(isIntended: boolean) {
    if (this.connection) this.fail('disconnect', isIntended);
  }
  emit(command: string, schedules: object) {
    if (command === 'push::config' && this.connection) {
      this.connection.names = Object.keys(schedules);
    }
  }
  push(event: string, name: Name, changes: unknown) {
    const { connection } = this;
    if (!isReachable || !connection?.names.includes(name)) return;
    setTimeout(() => {
      if (this.connection === connection)
        this.handlers[event]?.(JSON.stringify({ [name]: changes }));
    }, 200);
  }
  close() {
    this.active = false;
    this.connection = undefined;
  }
}

let mockSocket: MockSocket | undefined;
jest.mock('socket.io-client', () => ({
  io: () => {
    mockSocket = new MockSocket();
    return mockSocket;
  },
}));

function saveRecord(name: Name, thingId: string) {
  versions[name] += 1;
  const record = { name: `${versions[name]}`, speed: versions[name], thingId };
  lists[name][thingId] = record;
  mockSocket?.push('push::data', name, [record]);
  return record;
}

async function respond(url: string, { headers, method }: RequestInit): Promise<Response> {
  await wait(random(500));
  const name = NAMES.find((route) => url.includes(route)) as Name;
  const isWrite = method === 'PUT';
  const hasFailed = hasFaults && random(3) === 0;
  const body = isWrite && !hasFailed ? saveRecord(name, 'a') : Object.values(lists[name]);
  const etag = `${versions[name]}`;
  if (!isWrite) await wait(pick([10, 1000, 25_000, 90_000]));
  if (!isReachable) throw new TypeError('Failed to fetch');
  if (hasFailed) return createResponse({ status: 400 });
  return new Headers(headers).get('if-none-match') === etag
    ? new Response(null, { status: 304 })
    : createResponse({ body, headers: { etag } });
}

function changeRecord() {
  const name = pick(NAMES);
  const thingId = pick(['a', 'b']);
  const list = lists[name];
  const kind = random(3);
  if (!list[thingId] || kind === 0) {
    saveRecord(name, thingId);
    return;
  }
  versions[name] += 1;
  const speed = versions[name];
  if (kind === 1) {
    delete list[thingId];
    mockSocket?.push('push::patch', name, { [thingId]: null });
  } else {
    list[thingId] = { ...list[thingId], speed };
    mockSocket?.push('push::patch', name, { [thingId]: { speed } });
  }
}

const save = defineAction('test/SAVE', (resource: Resource) => ({ resource }));

const define = (name: Name, modules: readonly ('drivers' | 'map')[]) =>
  defineResource({
    name,
    key: 'thingId',
    schema: thingPropType,
    route: name,
    refreshOnResume: true,
    live: { modules },
  });

test('whatever happens, the lists of the open module end up as the service has them', async () => {
  jest.useFakeTimers();
  global.fetch = respond as typeof fetch;
  const resources = [
    define('drivers', ['drivers']),
    define('objects', ['drivers', 'map']),
    define('orders', ['map']),
  ];
  const store = createFeatureStore([liveChannelSlice, navigationSlice, ...resources], function* () {
    yield* fork(appSaga, resources);
    yield* fork(failedReadsSaga, resources);
    yield* fork(missedChangesSaga, resources);
    yield* takeEvery(save.match, ({ resource }) =>
      createSagas(resource).putSaga({ payload: {}, routeSuffix: 'a' }),
    );
    yield* liveChannelSaga(resources);
  });
  const accessTokenExpirationDate = '2099-01-01T00:00:00Z';
  store.dispatch(receiveAuthToken({ ...createTestStore().tokens, accessTokenExpirationDate }));
  store.dispatch(openLiveChannel());
  for (const { request } of resources) store.dispatch(request());

  const openModule = () =>
    void store.dispatch(moduleNameChanged(pick(['drivers', 'map', 'map', 'more'])));
  const resume = () => void store.dispatch(changeAppStateToActive());
  const endOutage = () => {
    isReachable = true;
    mockSocket?.drop(false);
  };
  const disturbances = [
    resume,
    () => void store.dispatch(changeAppStateToBackGround()),
    () => void store.dispatch(pick(resources).request()),
    () => {
      isReachable = false;
    },
    endOutage,
    () => mockSocket?.drop(false),
    () => mockSocket?.drop(true),
  ];

  for (let round = 0; round < 200; round += 1) {
    hasFaults = true;
    for (let step = random(8); step >= 0; step -= 1) {
      if (random(2)) openModule();
      else pick(disturbances)();
      await jest.advanceTimersByTimeAsync(300);
      for (let change = random(6); change > 0; change -= 1) {
        await jest.advanceTimersByTimeAsync(pick([10, 100, 1000, 10_000]));
        if (random(4)) changeRecord();
        else store.dispatch(save(pick(resources)));
      }
      if (random(4) === 0) await jest.advanceTimersByTimeAsync(70_000);
    }
    hasFaults = false;
    if (!isReachable) endOutage();
    if (selectAppState(store.getState()) !== 'active') resume();
    await jest.advanceTimersByTimeAsync(600_000);

    const state = store.getState();
    const moduleName = selectNavigationModuleName(state);
    for (const { live, name, select, selectData } of resources) {
      expect(select(state).failedRequestKey).toBeUndefined();
      if (!live?.modules.some((module) => module === moduleName)) continue;
      expect({ round, [name]: selectData(state) }).toEqual({ round, [name]: lists[name as Name] });
    }
  }
});
