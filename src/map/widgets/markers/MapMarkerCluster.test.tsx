import { render, screen } from '@testing-library/react-native';
import { MapMarkerCluster } from './MapMarkerCluster';

test('larger clusters are on top, but a new member does not change the order', async () => {
  const cluster = (pointCount: number) => (
    <MapMarkerCluster
      getPositions={() => []}
      Icon={() => null}
      id="1"
      isSelected={false}
      label="Vehicles"
      pointCount={pointCount}
      position={{ latitude: 1, longitude: 1 }}
      testId="cluster"
    />
  );
  const getZIndex = async (pointCount: number) => {
    await screen.rerender(cluster(pointCount));
    return screen.getByTestId('cluster').props.zIndex;
  };
  await render(cluster(1));
  expect(await getZIndex(12)).toBe(await getZIndex(13));
  expect(await getZIndex(130)).toBeGreaterThan(await getZIndex(13));
});
