import { changeAppStateToActive } from '@/core/state/app';
import { createObjectResource } from '@/server/state/createObjectResource';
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

test('a failed read is repeated until there is a response, except one that was refused', async () => {
  jest.useFakeTimers();
  const common = { route: 'objects', schema: thingPropType } as const;
  const items = defineResource({ ...common, key: 'thingId', name: 'items' });
  const details = createObjectResource({
    ...common,
    name: 'details',
    shape: 'record',
    getRequest: (objectId) => ({ routeSuffix: [objectId] }),
  });
  let status = 500;
  const paths: string[] = [];
  global.fetch = (async (url: string) => {
    const path = url.split('/api/objects')[1] ?? '';
    paths.push(path);
    return createResponse({
      body: [],
      status: { '/invalid': 400, '/refused': 403 }[path] ?? status,
    });
  }) as typeof fetch;
  const slices = [details, items];
  const store = createFeatureStore(slices, () => failedReadsSaga(slices));
  store.dispatch(changeAppStateToActive());
  store.dispatch(items.request());
  for (const objectId of ['a', 'invalid', 'refused']) store.dispatch(details.request(objectId));
  await jest.advanceTimersByTimeAsync(50_000);
  expect(items.selectStatus(store.getState())).toBe('failed');
  expect(details.createSelectStatus('a')(store.getState())).toBe('failed');

  status = 404;
  paths.length = 0;
  await jest.advanceTimersByTimeAsync(120_000);
  expect(details.createSelectStatus('a')(store.getState())).toBe('loaded');
  expect(paths.sort()).toEqual(['', '', '/a']);
});
