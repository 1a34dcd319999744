import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { mapMethods } from '@/testing/mocks/reactNativeMaps';
import { MapView } from './MapView';
import type { MapHandle } from './types';

test('a move waits until the map has a size, and only the latest one is made', async () => {
  const map = createRef<MapHandle>();
  const region = { latitude: 50, latitudeDelta: 9, longitude: 9, longitudeDelta: 9 };
  await render(<MapView initialRegion={region} ref={map} />);
  await act(async () => {
    map.current?.setCamera({ center: { latitude: 1, longitude: 1 } });
    map.current?.setCamera({ center: { latitude: 2, longitude: 2 } });
  });
  expect(mapMethods.setCamera).not.toHaveBeenCalled();

  if (!screen.root) throw new Error('Nothing was rendered');
  await fireEvent(screen.root, 'layout', {
    nativeEvent: { layout: { height: 400, width: 300 } },
  });
  expect(mapMethods.setCamera.mock.calls).toEqual([[{ center: { latitude: 2, longitude: 2 } }]]);
});
