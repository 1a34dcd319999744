import { fork } from 'typed-redux-saga';
import {
  changeAppStateToActive,
  changeAppStateToBackGround,
  changeAppStateToInactive,
  networkIsConnectedChanged,
} from '@/core/state/app';
import type { AnyAction } from '@/core/types';
import { moduleNameChanged, navigationSlice } from '@/navigation/state/navigation';
import { defineResource } from '@/server/state/defineResource';
import { createFeatureStore } from '@/testing/testFeature';
import {
  createResponse,
  createTestStore,
  thingPropType,
  thingsResource,
} from '@/testing/testService';
import { appSaga } from './app';
import { pollSaga } from './polls';
import { failedReadsSaga, refreshLoadedResources } from './refresh';

const common = { key: 'thingId', route: 'objects', schema: thingPropType } as const;

test('a refresh restarts a running request and skips resources that were never requested', async () => {
  jest.useFakeTimers();
  const fetchMock = jest.fn();
  global.fetch = fetchMock;
  const { run, store } = createTestStore();
  fetchMock.mockReturnValueOnce(new Promise(() => undefined));
  fetchMock.mockImplementation(async () => createResponse({ body: [{ thingId: '1' }] }));
  run(refreshLoadedResources, [thingsResource]);
  expect(fetchMock).not.toHaveBeenCalled();
  store.dispatch({ type: 'things/FETCH_REQUEST' });
  run(refreshLoadedResources, [thingsResource]);
  await jest.advanceTimersByTimeAsync(10);
  expect(store.getState()).toMatchObject({ things: { data: { '1': {} }, fetchState: 'resolved' } });
});

test('after a network interruption in the background, data is refreshed when the user returns', async () => {
  jest.useFakeTimers();
  const fetchMock = jest.fn(async () => createResponse({ body: [] }));
  global.fetch = fetchMock as typeof fetch;
  const items = defineResource({ ...common, name: 'items', refreshOnResume: true });
  const store = createFeatureStore([items], () => appSaga([items]));
  store.dispatch(items.request());
  const isRefreshedBy = async (...actions: AnyAction[]) => {
    await jest.advanceTimersByTimeAsync(0);
    fetchMock.mockClear();
    for (const action of actions) store.dispatch(action);
    await jest.advanceTimersByTimeAsync(0);
    return fetchMock.mock.calls.length > 0;
  };
  const interruption = [networkIsConnectedChanged(false), networkIsConnectedChanged(true)];
  expect(await isRefreshedBy(...interruption)).toBe(true);
  expect(await isRefreshedBy(changeAppStateToInactive(), ...interruption)).toBe(true);
  expect(await isRefreshedBy(changeAppStateToBackGround(), ...interruption)).toBe(false);
  expect(await isRefreshedBy(changeAppStateToActive())).toBe(true);
});

test.each([
  ['while offline', networkIsConnectedChanged(false), networkIsConnectedChanged(true)],
  ['in the background', changeAppStateToBackGround(), changeAppStateToActive()],
])('polls pause %s and resume afterwards', async (_, interrupt, resume) => {
  jest.useFakeTimers();
  const fetchMock = jest.fn(async () => createResponse({ body: [] }));
  global.fetch = fetchMock as typeof fetch;
  const poll = { interval: 10_000, modules: ['map'] } as const;
  const items = defineResource({ ...common, name: 'items', poll });
  const store = createFeatureStore([items, navigationSlice], function* () {
    yield* fork(appSaga, [items]);
    yield* pollSaga([items]);
  });
  const isPolledAfter = async (action: AnyAction) => {
    store.dispatch(action);
    fetchMock.mockClear();
    await jest.advanceTimersByTimeAsync(60_000);
    return fetchMock.mock.calls.length > 0;
  };
  expect(await isPolledAfter(moduleNameChanged('map'))).toBe(true);
  expect(await isPolledAfter(interrupt)).toBe(false);
  expect(await isPolledAfter(resume)).toBe(true);
});

test('a failed read is repeated every minute, a refused one ever more rarely', async () => {
  jest.useFakeTimers();
  const resources = [
    defineResource({ ...common, name: 'items' }),
    defineResource({ ...common, name: 'refused', query: { refused: true } }),
  ];
  let statuses = [500, 403];
  const fetchMock = jest.fn(async (url: string) =>
    createResponse({ body: [], status: statuses[url.includes('refused') ? 1 : 0] }),
  );
  global.fetch = fetchMock as typeof fetch;
  const store = createFeatureStore(resources, () => failedReadsSaga(resources));
  const getStatuses = () => resources.map(({ selectStatus }) => selectStatus(store.getState()));
  store.dispatch(changeAppStateToActive());
  for (const { request } of resources) store.dispatch(request());
  await jest.advanceTimersByTimeAsync(50_000);
  expect(getStatuses()).toEqual(['failed', 'failed']);

  statuses = [200, 403];
  fetchMock.mockClear();
  await jest.advanceTimersByTimeAsync(60 * 60_000);
  expect(getStatuses()).toEqual(['loaded', 'failed']);
  // Once for the failed read, and after 1, 2, 4, 8, 16 and 32 minutes for the refused one.
  expect(fetchMock).toHaveBeenCalledTimes(1 + 6);

  statuses = [200, 200];
  await jest.advanceTimersByTimeAsync(10 * 60_000);
  expect(getStatuses()).toEqual(['loaded', 'loaded']);
});
