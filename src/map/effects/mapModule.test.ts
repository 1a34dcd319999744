import { controlFlagsResource } from '@/account/state/controlFlags';
import { createFeatureStore } from '@/testing/testFeature';
import { createResponse } from '@/testing/testService';
import { locationsSlice } from '../state/locations';
import * as map from '../state/mapModule';
import { pointOnMapSlice, selectPointOnMap } from '../state/pointOnMap';
import { mapModuleSaga } from './mapModule';

const KIEL = { latitude: 54.3, longitude: 10.1 };

function setUp(controlFlags = ['mapFindLocation']) {
  const requests: { path: string; respond: (body?: object, status?: number) => Promise<void> }[] =
    [];
  global.fetch = (url) =>
    new Promise((resolve) =>
      requests.push({
        path: new URL(String(url)).pathname,
        respond(body, status) {
          resolve(createResponse({ body: { summary: { numResults: 1 }, ...body }, status }));
          return new Promise((done) => setTimeout(done, 20));
        },
      }),
    );
  const store = createFeatureStore(
    [controlFlagsResource, locationsSlice, map.mapModuleSlice, pointOnMapSlice],
    mapModuleSaga,
  );
  store.dispatch(controlFlagsResource.receive({ controlFlags }));
  const getSearch = () => {
    const { locations, status } = locationsSlice.select(store.getState()).data;
    return [status, ...locations.map(({ locationId }) => locationId)];
  };
  return { getSearch, requests, store };
}

const found = (...ids: string[]) => ({
  results: ids.map((id) => ({ id, position: { lat: 54, lon: 10 } })),
});

test('only one thing is selected at a time, and the details keep their selections', () => {
  const { store } = setUp([]);
  store.dispatch(map.changeMapModuleSelectedTripId('t1'));
  const none = { ...map.mapModuleSlice.initialState.data, selectedTripId: 't1' };
  for (const [action, selection] of [
    [map.changeMapModuleSelectedObjectId('1001'), { selectedObjectId: '1001' }],
    [map.changeMapModuleSelectedAddressId('a1'), { selectedAddressId: 'a1' }],
    [map.changeMapModuleSelectedLocationId('x'), { selectedLocationId: 'x' }],
    [map.changeMapModuleSelectedPosition(KIEL), { selectedPosition: KIEL }],
    [map.resetMapModuleSelection(), {}],
  ] as const) {
    store.dispatch(action);
    expect(map.mapModuleSlice.select(store.getState()).data).toEqual({ ...none, ...selection });
  }
});

test('the search keeps the ranking, drops late responses and reports a failure', async () => {
  const { getSearch, requests, store } = setUp();
  store.dispatch(map.changeMapModuleSearchTerm('Ki'));
  store.dispatch(map.changeMapModuleSearchTerm(' Kiel '));
  await requests[1]?.respond(found('9', '2', '9'));
  await requests[0]?.respond(found('late'));
  expect(requests[1]?.path).toBe('/search/2/geocode/kiel.json');
  expect(getSearch()).toEqual(['done', '9', '2']);

  store.dispatch(map.changeMapModuleSearchTerm('Husum'));
  expect(getSearch()).toEqual(['pending']);
  await requests[2]?.respond({}, 500);
  expect(getSearch()).toEqual(['failed']);
});

test.each([
  ['a blank term', '  ', ['mapFindLocation']],
  ['an account without the permission', 'Kiel', []],
])('nothing is sent for %s', (_, searchTerm, controlFlags) => {
  const { getSearch, requests, store } = setUp(controlFlags);
  store.dispatch(map.changeMapModuleSearchTerm(searchTerm));
  expect([requests, getSearch()]).toEqual([[], ['done']]);
});

test('a new point never shows the place of the previous one', async () => {
  const { requests, store } = setUp();
  store.dispatch(map.changeMapModuleSelectedPosition(KIEL));
  await requests[0]?.respond({ addresses: [{ position: '54.31,10.12' }, { position: '55,11' }] });
  expect(requests[0]?.path).toBe('/search/2/reverseGeocode/54.3%2C%2010.1.json');
  expect(selectPointOnMap(store.getState())?.locationId).toBe('54.31-10.12');

  store.dispatch(map.changeMapModuleSelectedPosition({ latitude: 53, longitude: 9 }));
  expect(selectPointOnMap(store.getState())).toBeUndefined();
  await requests[1]?.respond({}, 500);
  expect(selectPointOnMap(store.getState())).toBeUndefined();
});
