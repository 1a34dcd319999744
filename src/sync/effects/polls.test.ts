import { takeEvery } from 'typed-redux-saga';
import { startPollSchedule, stopPollSchedule } from '@/core/state/app';
import {
  moduleNameChanged,
  navigationSlice,
  routeNameChanged,
} from '@/navigation/state/navigation';
import { objectsResource } from '@/objects/state/objects';
import { defineResource } from '@/server/state/defineResource';
import { createFeatureStore } from '@/testing/testFeature';
import { createResponse, thingPropType } from '@/testing/testService';
import { liveChannelSlice, subscriptionChanged } from '../state/liveChannel';
import { pollSaga } from './polls';

const INTERVAL = 10_000;
let isDue: boolean;
const items = defineResource({
  name: 'items',
  key: 'thingId',
  schema: thingPropType,
  route: 'objects',
  customSaga: true,
  poll: { interval: INTERVAL, modules: ['map'], routes: ['objects/details'], when: () => isDue },
});

let tickCount: number;
let store: ReturnType<typeof createFeatureStore>;

async function countTicks(milliseconds: number) {
  tickCount = 0;
  await jest.advanceTimersByTimeAsync(milliseconds);
  return tickCount;
}

beforeEach(() => {
  jest.useFakeTimers();
  isDue = true;
  store = createFeatureStore([navigationSlice, items], function* () {
    yield* takeEvery(items.schedule.match, () => tickCount++);
    yield* pollSaga([items]);
  });
});

afterEach(() => void store.dispatch(stopPollSchedule()));

test('polls continue after any outcome, never run twice, and stop and restart on request', async () => {
  store.dispatch(moduleNameChanged('map'));
  expect(await countTicks(0)).toBe(1);
  for (const outcome of [
    items.notModified(),
    items.error(),
    items.cancelled(),
    items.receive([]),
  ]) {
    store.dispatch(startPollSchedule());
    store.dispatch(outcome);
    expect(await countTicks(INTERVAL)).toBe(1);
  }
  store.dispatch(stopPollSchedule());
  expect(await countTicks(600_000)).toBe(0);
  store.dispatch(startPollSchedule());
  expect(await countTicks(0)).toBe(1);
});

test('a slow response is awaited', async () => {
  store.dispatch(moduleNameChanged('map'));
  expect(await countTicks(3 * INTERVAL)).toBe(1);
});

test.each([
  ['before', [items.refresh(), moduleNameChanged('map')]],
  ['just after', [moduleNameChanged('map'), items.request()]],
])('a request made %s the poll starts counts as the first tick', async (_, actions) => {
  for (const action of actions) store.dispatch(action);
  expect(await countTicks(INTERVAL)).toBe(0);
  store.dispatch(items.notModified());
  expect(await countTicks(INTERVAL)).toBe(1);
});

test('a poll is not delayed by a clock that was ahead at the last response', async () => {
  store.dispatch(items.receive([]));
  jest.setSystemTime(Date.now() - 3_600_000);
  store.dispatch(moduleNameChanged('map'));
  expect(await countTicks(INTERVAL)).toBe(1);
});

test('a resource is polled only on its routes and while its condition holds', async () => {
  store.dispatch(routeNameChanged('objects/main'));
  expect(await countTicks(INTERVAL)).toBe(0);
  isDue = false;
  store.dispatch(routeNameChanged('objects/details'));
  expect(await countTicks(INTERVAL)).toBe(0);
  isDue = true;
  expect(await countTicks(INTERVAL)).toBe(1);
});

test('vehicles are polled only while the live channel is down', async () => {
  const fetchMock = jest.fn(async () => createResponse({ body: [] }));
  global.fetch = fetchMock as typeof fetch;
  const slices = [liveChannelSlice, navigationSlice, objectsResource];
  store = createFeatureStore(slices, () => pollSaga([objectsResource]));
  store.dispatch(objectsResource.receive([]));
  store.dispatch(moduleNameChanged('map'));
  const countReads = async (minutes: number) => {
    fetchMock.mockClear();
    await jest.advanceTimersByTimeAsync(minutes * 60_000);
    return fetchMock.mock.calls.length;
  };
  expect(await countReads(10)).toBe(5);
  store.dispatch(subscriptionChanged([objectsResource.name]));
  expect(await countReads(10)).toBe(0);
});
