import { controlFlagsResource } from '@/account/state/controlFlags';
import { getYesterday } from '@/intl/model/intervals';
import { moduleNameChanged } from '@/navigation/state/navigation';
import { objectsResource } from '@/objects/state/objects';
import { slices } from '@/root/slices';
import { createFeatureStore } from '@/testing/testFeature';
import { createResponse } from '@/testing/testService';
import { standstillsResource } from './state/standstills';
import {
  createSelectStandstillsListSorted,
  createSelectStandstillsRequest,
} from './state/standstillsList';
import {
  changeSearchTerm,
  changeSelectedInterval,
  changeSelectedObjectGroupIds,
  changeSelectedObjectIds,
  resetStandstillsSmartFilter,
} from './state/standstillsSmartFilter';

const WEEK = 'endTime-interval=2024-03-07T23:00:00Z/2024-03-15T22:59:59Z';

const stop = (standstillId: string, endTime: string | undefined, fields = {}) => ({
  duration: 45,
  endTime,
  objectId: '42',
  positionAddressId: 'a1',
  standstillId,
  ...fields,
});
const STANDSTILLS = [
  stop('early', '2024-03-14T08:00:00Z', { duration: 3900 }),
  stop('late', '2024-03-15T09:00:00Z', { objectId: '43' }),
  stop('open', undefined, { locationDescription: { address: 'Harbour' } }),
  stop('elsewhere', '2024-03-15T10:00:00Z', { positionAddressId: 'a2' }),
];

const service = jest.fn<Promise<Response>, [string]>();
let store: ReturnType<typeof createFeatureStore>;

const getListed = (addressId = 'a1') =>
  createSelectStandstillsListSorted(addressId)(store.getState()).map((item) => item.standstillId);

/** Returns the path and query that were requested. */
async function load() {
  service.mockResolvedValueOnce(createResponse({ body: STANDSTILLS }));
  store.dispatch(
    standstillsResource.request(createSelectStandstillsRequest('a1')(store.getState())),
  );
  await jest.advanceTimersByTimeAsync(100);
  return service.mock.lastCall?.[0].split('/api/')[1];
}

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2024-03-15T11:00:00Z') });
  service.mockReset();
  global.fetch = service as unknown as typeof fetch;
  store = createFeatureStore(slices);
  store.dispatch(controlFlagsResource.receive({ controlFlags: ['standstills'] }));
  store.dispatch(moduleNameChanged('addresses'));
});

test('asks for one vehicle or one group, never both', async () => {
  const steps = [
    [changeSelectedObjectGroupIds('g1'), `objectGroupId=g1&${WEEK}`],
    [changeSelectedObjectIds('42'), `objectId=42&${WEEK}`],
    [changeSelectedObjectIds('43'), `objectId=43&${WEEK}`],
    [changeSelectedObjectIds('43'), WEEK],
    [
      changeSelectedInterval(getYesterday()),
      'endTime-interval=2024-03-13T23:00:00Z/2024-03-14T22:59:59Z',
    ],
    [resetStandstillsSmartFilter(), WEEK],
  ] as const;
  for (const [action, query] of steps) {
    store.dispatch(action);
    expect(await load()).toBe(`standstills?addressId=a1&${query}`);
  }
});

test('lists a response only for the address and the filter that it was requested with', async () => {
  store.dispatch(changeSelectedObjectGroupIds('g1'));
  await load();
  expect(getListed()).toEqual(['open', 'late', 'early']);
  expect(getListed('a2')).toEqual([]);
  store.dispatch(moduleNameChanged('map'));
  expect(getListed()).toEqual([]);
});

test.each([
  ['quartz', ['open', 'early']],
  ['MIN quartz', ['early']],
  ['10:00', ['late']],
  // The rows do not show the position.
  ['harbour', []],
])('searching for "%s" finds %j', async (term, ids) => {
  store.dispatch(objectsResource.receive([{ name: 'Quartz', objectId: '42' }]));
  await load();
  store.dispatch(changeSearchTerm(term));
  expect(getListed()).toEqual(ids);
});
