/*
 * Runs the address, country and group membership sagas in one store against a mocked service, and
 * checks that the local data is right after successes, refusals and failures. `editorSaga` turns
 * the plain 'DELETE' and 'GROUP' actions into calls to sagas that have no action of their own in
 * these modules. `service` sees the method, path and body of each request, and fake time has to
 * pass after a dispatch before its result can be checked.
 */
import { fork, takeEvery } from 'typed-redux-saga';
import { changeAppStateToActive } from '@/core/state/app';
import { createFeatureStore } from '@/testing/testFeature';
import { createResponse } from '@/testing/testService';
import type { GroupChanges } from '../model/addressForm';
import { addressesResource, requestAddresses, selectAddressesData } from '../state/addresses';
import {
  addressGroupAddressesResource,
  requestAddressGroupAddresses,
} from '../state/addressGroupAddresses';
import { countriesResource, requestCountries, selectCountriesData } from '../state/countries';
import { createSelectAddressGroupIdsByAddressId } from '../state/groupedAddresses';
import { addressesSaga, deleteAddressSaga } from './addresses';
import { changeAddressGroupsSaga } from './addressGroupAddresses';
import { countriesSaga } from './countries';

const slices = [addressesResource, addressGroupAddressesResource, countriesResource];

/** Stands in for the address editor's sagas. */
function* editorSaga() {
  yield* fork(addressesSaga);
  yield* fork(countriesSaga);
  yield* takeEvery('DELETE', () => deleteAddressSaga('a'));
  yield* takeEvery('GROUP', ({ changes }: { type: string; changes: GroupChanges }) =>
    changeAddressGroupsSaga('a', changes),
  );
}

const service = jest.fn<Response, [string, string, string]>();
let store: ReturnType<typeof createFeatureStore>;
const settle = () => jest.advanceTimersByTimeAsync(30_000);

beforeEach(async () => {
  jest.useFakeTimers();
  service.mockReset();
  // The template strings turn a missing body into the text 'undefined', so a mock may parse the
  // body only for requests that have one.
  global.fetch = (async (url: string, { body, method }: RequestInit) =>
    service(`${method}`, `${url.split('/api/')[1]}`, `${body}`)) as typeof fetch;
  store = createFeatureStore(slices, editorSaga);
});

test.each([
  ['done', false, ['2', '3']],
  ['done in part', true, ['1', '2', '3']],
])('after a group change that was %s, the memberships match the service', async (...given) => {
  const [, isRefused, expected] = given;
  const groupIds = new Set(['1', '2']);
  service.mockImplementation((method, path, body) => {
    if (method === 'GET') {
      const memberships = [...groupIds].map((addressGroupId) => ({
        addressGroupAddressId: `m${addressGroupId}`,
        addressGroupId,
        addressId: 'a',
      }));
      return createResponse({ body: memberships });
    }
    const isAdding = path.endsWith('/assign');
    if (!isAdding && isRefused) return createResponse({ status: 403 });
    for (const { addressGroupId } of JSON.parse(body)) {
      groupIds[isAdding ? 'add' : 'delete'](addressGroupId);
    }
    // The answer lists no memberships, so group 3 can reach the store only through the reload that
    // follows the change.
    return createResponse({ body: [] });
  });
  store.dispatch(requestAddressGroupAddresses());
  await settle();
  // Starting from groups 1 and 2, this adds 3 and then removes 1. If the removal is refused, the
  // assignment has already happened, so the service and the store both end with 1, 2 and 3.
  store.dispatch({ type: 'GROUP', changes: { 1: false, 3: true } });
  await settle();
  expect(createSelectAddressGroupIdsByAddressId('a')(store.getState())).toEqual(expected);

  service.mockClear();
  // The address is already in group 2 and not in group 4, so nothing is left to change and not
  // even a reload may go out.
  store.dispatch({ type: 'GROUP', changes: { 2: true, 4: false } });
  await settle();
  expect(service).not.toHaveBeenCalled();
});

test.each([
  [200, []],
  [404, []],
  [403, ['a']],
])('a deletion that gets a %d leaves %j', async (status, expected) => {
  // The GET answer contains 'a' throughout, so an empty result can come only from the deletion
  // itself, not from reading the list again.
  service.mockImplementation((method) =>
    method === 'GET' ? createResponse({ body: [{ addressId: 'a' }] }) : createResponse({ status }),
  );
  store.dispatch(requestAddresses());
  await settle();
  store.dispatch({ type: 'DELETE' });
  await settle();
  expect(Object.keys(selectAddressesData(store.getState()))).toEqual(expected);
});

test('countries that failed to load at start are requested again on resume', async () => {
  service.mockImplementation(() => createResponse({ status: 503 }));
  store.dispatch(requestCountries());
  await settle();
  service.mockImplementation(() => createResponse({ body: [{ isoCode: 'DE' }] }));
  // The first resume loads the countries. The second finds them present and must not request them
  // again, which is why exactly one successful response is expected.
  for (const _ of ['back', 'and again']) {
    store.dispatch(changeAppStateToActive());
    await settle();
  }
  expect(Object.keys(selectCountriesData(store.getState()))).toEqual(['DE']);
  expect(service.mock.results.filter(({ value }) => value.ok)).toHaveLength(1);
});
