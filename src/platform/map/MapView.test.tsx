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

async function layOut(width = 300, height = 400) {
  if (!screen.root) throw new Error('Nothing was rendered');
  await fireEvent(screen.root, 'layout', { nativeEvent: { layout: { height, width } } });
}

const moveTo = (latitude: number) =>
  act(async () => ref.current?.setCamera({ center: { latitude, longitude: 1 } }));
const getMoves = () => mapMethods.setCamera.mock.calls.map(([{ center }]) => center.latitude);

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
  await layOut(256, 512);
  // Google's engine reports a span of 45 degrees across the date line like this.
  const region = { latitude: 55, latitudeDelta: 30, longitude: 179, longitudeDelta: 45 - 360 };
  // The map still glides when another screen opens.
  await fireEvent(screen.getByTestId('map'), 'regionChange', region);
  await setIsFocused(false);
  expect(screen.queryByTestId('map')).toBeNull();
  // The user turns the phone.
  await layOut(512, 256);
  await setIsFocused(true);
  const { initialCamera, initialRegion } = screen.getByTestId('map').props;
  // Between 40 and 70 degrees, the middle of the screen is further north than the mean latitude.
  const center = { latitude: expect.closeTo(58, 2), longitude: 179 };
  expect(initialCamera).toMatchObject({ center, zoom: 3 });
  expect(initialRegion).toBeUndefined();
  expect(onRegionChangeComplete.mock.lastCall?.[1]).toEqual({ isInitial: true });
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
});

test('on iOS, a hidden map stays mounted, but stops locating the user', async () => {
  await open('ios');
  expect(screen.getByTestId('map').props.showsUserLocation).toBe(true);
  await setIsFocused(false);
  expect(screen.getByTestId('map').props.showsUserLocation).toBe(false);
});

test('an Apple map glides only where its engine animates', async () => {
  await open('ios');
  await layOut();
  const touch = () => screen.root && fireEvent(screen.root, 'touchStart');
  const glidesTo = async (latitude: number) => {
    mapMethods.animateCamera.mockClear();
    const center = { latitude, longitude: REGION.longitude };
    await act(async () => ref.current?.setCamera({ center }, { animated: true }));
    return mapMethods.animateCamera.mock.calls.length === 1;
  };
  await touch();
  expect(await glidesTo(REGION.latitude + 2)).toBe(true);
  await touch();
  expect(await glidesTo(REGION.latitude + 30)).toBe(false);
  await touch();
  expect(await glidesTo(REGION.latitude)).toBe(false);

  await touch();
  await setIsFocused(false);
  await setIsFocused(true);
  expect(await glidesTo(REGION.latitude + 2)).toBe(false);
});
