import { createFeatureStore } from '@/testing/testFeature';
import { createResponse } from '@/testing/testService';
import { tpmsChassisPropType } from '@/vocabulary/tires';
import { createObjectResource } from '../state/createObjectResource';

const chassis = createObjectResource({
  name: 'chassis',
  shape: 'record',
  schema: tpmsChassisPropType,
  route: 'chassis',
  getRequest: (objectId) => ({ routeSuffix: [objectId] }),
});

/** The requests sent so far, in order. */
let requests: { objectId: string; respond: (response: Response) => void }[];
let store: ReturnType<typeof createFeatureStore>;

const request = async (...objectIds: string[]) => {
  for (const objectId of objectIds) store.dispatch(chassis.request(objectId));
  await jest.advanceTimersByTimeAsync(0);
};
const respond = async (index: number, response: Parameters<typeof createResponse>[0]) => {
  requests[index]?.respond(createResponse(response));
  await jest.advanceTimersByTimeAsync(0);
};
const getAxles = (objectId: string) =>
  chassis.createSelect(objectId)(store.getState())?.axles?.length;
const getStatus = (objectId: string) => chassis.createSelectStatus(objectId)(store.getState());

beforeEach(() => {
  jest.useFakeTimers();
  requests = [];
  global.fetch = ((url: string) =>
    new Promise((resolve) => {
      requests.push({ respond: resolve, objectId: url.split('/chassis/')[1] ?? url });
    })) as typeof fetch;
  store = createFeatureStore([chassis]);
});

test('each object has a status of its own', async () => {
  await request('tractor', 'trailer', 'car', 'a/../b', '');
  expect(requests.map(({ objectId }) => objectId)).toEqual([
    'tractor',
    'trailer',
    'car',
    'a%2F..%2Fb',
  ]);
  await respond(1, { status: 403 });
  expect([getStatus('tractor'), getStatus('trailer')]).toEqual(['loading', 'failed']);
  await respond(0, { body: { axles: [{}, {}], objectId: 'tractor' } });
  await respond(2, { status: 404 });
  expect(['tractor', 'trailer', 'car'].map(getStatus)).toEqual(['loaded', 'failed', 'loaded']);
  expect(['tractor', 'trailer', 'car'].map(getAxles)).toEqual([2, undefined, undefined]);

  await request('tractor', 'car');
  expect(['tractor', 'car'].map(getStatus)).toEqual(['loaded', 'loading']);
  await respond(4, { status: 400 });
  await respond(5, { status: 400 });
  expect(['tractor', 'car'].map(getStatus)).toEqual(['loaded', 'failed']);

  await request('tractor');
  await respond(6, { status: 403 });
  expect(getStatus('tractor')).toBe('failed');
});

test.each([
  ['response', { body: { axles: [{}], objectId: 'truck' } }],
  ['refusal', { status: 403 }],
  ['failure', { status: 400 }],
])('a late %s does not replace a newer response', async (_, late) => {
  await request('truck', 'truck', 'truck');
  await respond(2, { body: { axles: [{}, {}, {}], objectId: 'truck' } });
  await respond(0, late);
  expect(getAxles('truck')).toBe(3);

  await request('truck');
  await respond(3, { status: 404 });
  await respond(1, late);
  expect(getStatus('truck')).toBe('loaded');
  expect(getAxles('truck')).toBeUndefined();
});
