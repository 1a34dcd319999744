import type { Slice } from '@/core/defineSlice';
import { getLoadStatus } from '@/core/resource/loadStatus';
import type { AnyAction } from '@/core/types';
import { createFeatureStore } from '@/testing/testFeature';
import { createResponse, thingPropType } from '@/testing/testService';
import { defineResource } from './defineResource';

const common = { schema: thingPropType, route: 'trips' } as const;
const service = jest.fn<Response, [string]>();
const getQueries = () => service.mock.calls.map(([url]) => url.split('/trips')[1]);

function start(resource: Slice) {
  const store = createFeatureStore([resource]);
  return async (action: AnyAction, response?: Parameters<typeof createResponse>[0]) => {
    service.mockImplementation(() => createResponse(response));
    store.dispatch(action);
    const whilePending = store.getState();
    await jest.advanceTimersByTimeAsync(60_000);
    return { state: store.getState(), whilePending };
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  service.mockReset();
  global.fetch = (async (url: string) => service(url)) as typeof fetch;
});

test('a parameterized resource repeats its latest request, and does nothing without one', async () => {
  const trips = defineResource({ ...common, name: 'trips', key: 'thingId', parameterized: true });
  const send = start(trips);
  await send(trips.schedule());
  expect(trips.select((await send(trips.refresh())).state)).toBe(trips.initialState);
  await send(trips.request({ query: { mode: 'old' } }));
  await send(trips.request({ query: { mode: ['a', 'b&c'] } }), { status: 404 });
  await send(trips.refresh());
  await send(trips.schedule());
  expect(getQueries()).toEqual(['?mode=old', ...Array(3).fill('?mode=a&mode=b%26c')]);
});

test('a result has data only for its own request key, and a failure is not an empty result', async () => {
  const trace = defineResource({ ...common, name: 'trace', shape: 'list', parameterized: true });
  const send = start(trace);
  const [van, truck] = [{ query: { objectId: 'van' } }, { query: { objectId: 'truck' } }];
  const [selectVan, selectTruck] = [trace.createSelectResult(van), trace.createSelectResult(truck)];
  const loaded = { data: [{ speed: 2 }, { speed: 1 }], status: 'loaded' };

  await send(trace.request(van), { body: loaded.data });
  expect(selectVan((await send(trace.refresh(), { status: 404 })).state)).toEqual(loaded);

  const failed = await send(trace.request(truck), { status: 404 });
  expect(selectTruck(failed.whilePending)).toEqual({ data: [], status: 'loading' });
  expect(selectTruck(failed.state)).toEqual({ data: [], status: 'failed' });
  expect(selectVan(failed.state)).toEqual(loaded);

  const retried = await send(trace.refresh(), { body: [] });
  expect(selectTruck(retried.whilePending).status).toBe('loading');
  expect(selectTruck(retried.state)).toEqual({ data: [], status: 'loaded' });
  expect(selectVan(retried.state)).toEqual({ data: [], status: 'loading' });

  const repeated = await send(trace.request(truck), { status: 404 });
  expect(selectTruck(repeated.whilePending).status).toBe('loading');
  expect(selectTruck(repeated.state).status).toBe('failed');
});

test('a failure is still reported while a poll retries', async () => {
  const things = defineResource({ ...common, name: 'things', key: 'thingId' });
  const send = start(things);
  await send(things.request(), { status: 404 });
  const { state, whilePending } = await send(things.schedule(), { body: [] });
  expect(getLoadStatus(things.select(whilePending))).toBe('failed');
  expect(getLoadStatus(things.select(state))).toBe('loaded');
});

test.each([
  [defineResource({ ...common, name: 'keyed', key: 'thingId' }), [{ thingId: '1' }]],
  [defineResource({ ...common, name: 'list', shape: 'list' }), [{ thingId: '1' }]],
  [defineResource({ ...common, name: 'record', shape: 'record' }), { thingId: '1' }],
])(
  'a 200 with an error object is a failed request and keeps the data: %#',
  async (resource, body) => {
    const send = start(resource);
    const { data } = resource.select((await send(resource.request(), { body })).state);
    const { state } = await send(resource.refresh(), { body: { error: 'x' } });
    expect(resource.select(state)).toMatchObject({ data, fetchState: 'rejected' });
    expect(JSON.stringify(data)).toContain('thingId');
  },
);

test('without the permission nothing is sent, and a request fails instead of loading for ever', async () => {
  const rdt = defineResource({ ...common, name: 'rdt', key: 'thingId', permission: () => false });
  const send = start(rdt);
  expect(rdt.select((await send(rdt.schedule())).state)).toBe(rdt.initialState);
  expect(rdt.createSelectResult()((await send(rdt.request())).state).status).toBe('failed');
  expect(service).not.toHaveBeenCalled();
});
