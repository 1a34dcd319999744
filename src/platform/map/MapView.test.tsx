import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { mapMethods } from '@/testing/mocks/reactNativeMaps';
import { MapCircle } from './MapOverlays';
import { MapView } from './MapView';
import type { MapHandle } from './types';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }));

const REGION = { latitude: 50, latitudeDelta: 9, longitude: 9, longitudeDelta: 9 };

test('a move waits for the engine, also on its restart, and only the latest one is made', async () => {
  const map = createRef<MapHandle>();
  await render(<MapView initialRegion={REGION} ref={map} testID="map" />);
  await act(async () => {
    map.current?.setCamera({ center: { latitude: 1, longitude: 1 } });
    map.current?.setCamera({ center: { latitude: 2, longitude: 2 } });
  });
  expect(mapMethods.setCamera).not.toHaveBeenCalled();

  if (!screen.root) throw new Error('Nothing was rendered');
  await fireEvent(screen.root, 'layout', {
    nativeEvent: { layout: { height: 400, width: 300 } },
  });
  const move = [{ center: { latitude: 2, longitude: 2 } }];
  expect(mapMethods.setCamera.mock.calls).toEqual([move]);

  // The engine has started over.
  const engine = screen.getByTestId('map');
  await fireEvent(engine, 'mapReady');
  expect(mapMethods.setCamera.mock.calls).toEqual([move, move]);
  await fireEvent(engine, 'regionChangeStart', REGION, { isGesture: true });
  await fireEvent(engine, 'mapReady');
  expect(mapMethods.setCamera.mock.calls).toEqual([move, move]);
});

test('shapes are mounted again when the engine restarts, because Android draws their first props', async () => {
  const map = (radius: number) => (
    <MapView initialRegion={REGION} testID="map">
      <MapCircle
        center={REGION}
        fillColor="red"
        radius={radius}
        strokeColor="red"
        strokeWidth={1}
        testID="circle"
      />
    </MapView>
  );
  await render(map(100));
  const first = screen.getByTestId('circle');
  await screen.rerender(map(500));
  expect(screen.getByTestId('circle')).toBe(first);
  await fireEvent(screen.getByTestId('map'), 'mapReady');
  expect(screen.getByTestId('circle')).not.toBe(first);
});

test('a hidden map stays mounted only if it has been ready, and stops locating the user', async () => {
  const map = () => <MapView initialRegion={REGION} showsUserLocation testID="map" />;
  mockIsFocused = false;
  await render(map());
  expect(screen.queryByTestId('map')).toBeNull();
  mockIsFocused = true;
  await screen.rerender(map());
  expect(screen.getByTestId('map').props.showsUserLocation).toBe(true);
  mockIsFocused = false;
  await screen.rerender(map());
  expect(screen.getByTestId('map').props.showsUserLocation).toBe(false);
});
