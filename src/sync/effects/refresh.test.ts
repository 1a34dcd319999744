import { changeAppStateToActive } from '@/core/state/app';
import { defineResource } from '@/server/state/defineResource';
import { createFeatureStore } from '@/testing/testFeature';
import {
  createResponse,
  createTestStore,
  thingPropType,
  thingsResource,
} from '@/testing/testService';
import { failedReadsSaga, refreshLoadedResources } from './refresh';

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

test('a failed read is repeated every minute, a refused one ever more rarely', async () => {
  jest.useFakeTimers();
  const common = { key: 'thingId', route: 'objects', schema: thingPropType } as const;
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
