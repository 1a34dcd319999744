import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { MapMarker } from './MapMarker';

const createMarker = (zIndex: number) => (
  <MapMarker position={{ latitude: 1, longitude: 1 }} testID="marker" zIndex={zIndex}>
    <View testID="content" />
  </MapMarker>
);

test('only content that shrinks or another stacking order remounts the marker', async () => {
  await render(createMarker(1));
  const layOut = async (height: number, width: number) => {
    const content = screen.getByTestId('content').parent;
    if (content) await fireEvent(content, 'layout', { nativeEvent: { layout: { height, width } } });
    return screen.getByTestId('marker');
  };
  const marker = await layOut(32, 32);
  expect(await layOut(55, 188)).toBe(marker);
  const remounted = await layOut(32, 32);
  expect(remounted).not.toBe(marker);
  expect(await layOut(55, 188)).toBe(remounted);

  // Both at once, as when a vehicle is deselected.
  await screen.rerender(createMarker(0));
  const reordered = screen.getByTestId('marker');
  expect(reordered).not.toBe(remounted);
  expect(await layOut(32, 32)).toBe(reordered);
});
