import { fireEvent, render, screen } from '@testing-library/react-native';
import { Platform, View } from 'react-native';
import { MapMarker } from './MapMarker';
import { MapView } from './MapView';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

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

/** A vehicle with a label stands 20 px east of an address. */
test.each([
  ['ios', 'where the vehicle covers it', 33, 20, 'vehicle'],
  ['ios', 'where the label covers it', 5, 5, 'vehicle'],
  ['ios', 'beside the vehicle', 5, 20, 'address'],
  ['android', 'anywhere', 33, 20, 'address'],
] as const)('on %s, a press on an address %s', async (platform, _, x, y, pressed) => {
  jest.replaceProperty(Platform, 'OS', platform);
  const onPress = jest.fn();
  const region = { latitude: 0, latitudeDelta: 7, longitude: 0, longitudeDelta: 4 };
  const layOut = (view: typeof screen.root, width: number, height: number) =>
    view && fireEvent(view, 'layout', { nativeEvent: { layout: { height, width } } });
  await render(
    <MapView initialRegion={{ ...region, longitudeDelta: 1 }} testID="map">
      <MapMarker
        anchor={{ x: 0.5, y: 0.75 }}
        onPress={() => onPress('vehicle')}
        position={{ latitude: 0, longitude: 0.2 }}
        zIndex={1}
      >
        <View testID="vehicle" />
      </MapMarker>
      <MapMarker
        anchor={{ x: 0.5, y: 1 }}
        onPress={() => onPress('address')}
        position={{ latitude: 0, longitude: 0 }}
        testID="address-marker"
      >
        <View testID="address" />
      </MapMarker>
    </MapView>,
  );
  await layOut(screen.root, 400, 700);
  // The engine has fitted the first region into its view.
  await fireEvent(screen.getByTestId('map'), 'regionChange', region);
  await layOut(screen.getByTestId('vehicle').parent, 100, 64);
  const address = screen.getByTestId('address').parent;
  await layOut(address, 36, 36);
  address?.props.onTouchStart({ nativeEvent: { locationX: x, locationY: y } });
  await fireEvent(screen.getByTestId('address-marker'), 'press');
  expect(onPress.mock.calls).toEqual([[pressed]]);
});
