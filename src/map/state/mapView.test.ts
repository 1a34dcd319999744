import { controlFlagsResource } from '@/account/state/controlFlags';
import { createFeatureStore } from '@/testing/testFeature';
import { getAllowedProviders } from '../model/providers';
import { INITIAL_MAP_REGION } from '../model/regions';
import { selectShownMapOptions } from './mapOptions';
import * as mapView from './mapView';

jest.mock('@/platform/map/engines', () => ({
  MAP_ENGINES: { apple: false, google: true, tiles: true },
}));

const HALVEX = 'mapTypeHalvex';
const ROAD = 'mapTypeGoogleRoad';
const SATELLITE = 'mapTypeGoogleSatelite';

function createStore(controlFlags: string[]) {
  const store = createFeatureStore([controlFlagsResource, mapView.mapViewSlice]);
  store.dispatch({ type: 'controlFlags/FETCH_RECEIVE', body: { controlFlags } });
  return store;
}

test.each([
  ['GOOGLE', [HALVEX, ROAD, SATELLITE], 'GOOGLE'],
  ['GOOGLE_HYBRID', [HALVEX, ROAD], 'HALVEX'],
  ['APPLE', [ROAD, SATELLITE], 'GOOGLE_HYBRID'],
  ['HALVEX', [ROAD], 'GOOGLE'],
  ['GOOGLE', [], undefined],
] as const)('choosing %s with %j gives %s', (chosen, flags, expected) => {
  const store = createStore([...flags]);
  store.dispatch(mapView.changeMapViewProvider(chosen));
  expect(mapView.selectMapViewProvider(store.getState())).toBe(expected);
});

test.each([
  [{ apple: true, google: false, tiles: true }, ['APPLE', 'HALVEX']],
  [{ apple: false, google: false, tiles: false }, []],
])('a build with the engines %j offers %j', (engines, expected) => {
  const permissions = { googleRoad: true, googleSatellite: true, halvex: true };
  expect(getAllowedProviders(permissions, engines)).toEqual(expected);
});

test('traffic on our own tiles needs its permission, and returns with another provider', () => {
  const store = createStore(['map', HALVEX, ROAD]);
  const getTraffic = () => ({
    isOffered: selectShownMapOptions(store.getState()).some(({ testId }) => /traffic/.test(testId)),
    isOn: mapView.selectMapViewShowTraffic(store.getState()),
  });
  store.dispatch(mapView.changeMapViewShowTraffic(true));
  store.dispatch(mapView.changeMapViewProvider('HALVEX'));
  expect(getTraffic()).toEqual({ isOffered: false, isOn: false });
  store.dispatch(mapView.changeMapViewProvider('GOOGLE'));
  expect(getTraffic()).toEqual({ isOffered: true, isOn: true });
});

test('a detail map stores only the camera values that its engine reports', () => {
  const store = createStore([]);
  const center = INITIAL_MAP_REGION;
  store.dispatch(mapView.changeDetailMapView(center, { altitude: 900, center, zoom: 0 }));
  store.dispatch(mapView.changeDetailMapView(center, undefined));
  expect(mapView.mapViewSlice.select(store.getState()).data).toMatchObject({
    altitude: 900,
    zoom: 12,
  });
});
