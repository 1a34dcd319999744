import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Platform } from 'react-native';
import { mapMethods } from '@/testing/mocks/reactNativeMaps';
import { MapView } from './MapView';
import type { MapHandle } from './types';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }));

const REGION = { latitude: 50, latitudeDelta: 9, longitude: 9, longitudeDelta: 9 };
const ref = createRef<MapHandle>();
const onRegionChangeComplete = jest.fn();

const createMap = () => (
  <MapView
    initialRegion={REGION}
    onRegionChangeComplete={onRegionChangeComplete}
    ref={ref}
    showsUserLocation
    testID="map"
  />
);

async function open(platform: 'android' | 'ios') {
  jest.replaceProperty(Platform, 'OS', platform);
  mockIsFocused = true;
  await render(createMap());
}

async function setIsFocused(isFocused: boolean) {
  mockIsFocused = isFocused;
  await screen.rerender(createMap());
}

async function layOut() {
  if (!screen.root) throw new Error('Nothing was rendered');
  await fireEvent(screen.root, 'layout', { nativeEvent: { layout: { height: 400, width: 300 } } });
}

const moveTo = (latitude: number) =>
  act(async () => ref.current?.setCamera({ center: { latitude, longitude: 1 } }));
const getMoves = () => mapMethods.setCamera.mock.calls.map(([{ center }]) => center.latitude);
const getInitialRegion = () => screen.getByTestId('map').props.initialRegion;

test('a move waits for the size of the map, and only the latest one is made', async () => {
  await open('ios');
  await moveTo(1);
  await moveTo(2);
  expect(getMoves()).toEqual([]);
  await layOut();
  expect(getMoves()).toEqual([2]);
});

test('on Android, a hidden map frees its engine, and reopens where the user left it', async () => {
  await open('android');
  // Google's engine reports this span across the date line.
  const left = { ...REGION, longitude: 179, longitudeDelta: -351 };
  const reopened = { ...left, longitudeDelta: 9 };
  await fireEvent(screen.getByTestId('map'), 'regionChangeStart', REGION, { isGesture: true });
  // The map still glides when another screen opens.
  await fireEvent(screen.getByTestId('map'), 'regionChange', left);
  await setIsFocused(false);
  expect(screen.queryByTestId('map')).toBeNull();
  await setIsFocused(true);
  expect(getInitialRegion()).toEqual(reopened);

  // The engine fits the region into its view, which must not add up.
  const fitted = { ...reopened, latitudeDelta: 10 };
  await fireEvent(screen.getByTestId('map'), 'regionChangeComplete', fitted);
  expect(onRegionChangeComplete).toHaveBeenLastCalledWith(fitted, { isInitial: true });
  await setIsFocused(false);
  await setIsFocused(true);
  expect(getInitialRegion()).toEqual(reopened);
});

test('on Android, a move of a hidden map is made once, when the map is back', async () => {
  await open('android');
  await layOut();
  await fireEvent(screen.getByTestId('map'), 'regionChangeStart', REGION, { isGesture: true });
  await setIsFocused(false);
  await moveTo(1);
  expect(getMoves()).toEqual([]);
  await setIsFocused(true);
  expect(getMoves()).toEqual([1]);

  const moved = { ...REGION, latitude: 1 };
  await fireEvent(screen.getByTestId('map'), 'regionChangeComplete', moved);
  await setIsFocused(false);
  await setIsFocused(true);
  expect(getMoves()).toEqual([1]);
  expect(getInitialRegion()).toEqual(moved);
});

test('on iOS, a hidden map stays mounted, but stops locating the user', async () => {
  await open('ios');
  expect(screen.getByTestId('map').props.showsUserLocation).toBe(true);
  await setIsFocused(false);
  expect(screen.getByTestId('map').props.showsUserLocation).toBe(false);
});
