import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { MapMarker } from './MapMarker';

test('on iOS, only content that shrinks remounts the marker', async () => {
  await render(
    <MapMarker position={{ latitude: 1, longitude: 1 }} testID="marker">
      <View testID="content" />
    </MapMarker>,
  );
  const layOut = async (height: number, width: number) => {
    const content = screen.getByTestId('content').parent;
    if (content) await fireEvent(content, 'layout', { nativeEvent: { layout: { height, width } } });
    return screen.getByTestId('marker');
  };
  const marker = await layOut(32, 32);
  expect(await layOut(55, 188)).toBe(marker);
  const remounted = await layOut(32, 32);
  expect(remounted).not.toBe(marker);
  expect(await layOut(32, 32)).toBe(remounted);
});
