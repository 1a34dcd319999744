import type { MapPoint } from './clusters';
import { getLayerMarkers, MAX_MARKERS } from './layerMarkers';
import { createToPoints } from './mapPoints';

const point = (id: string, latitude: number, longitude: number): MapPoint => ({
  id,
  position: { latitude, longitude },
});
const view = (span: number, latitude = 54, longitude = 10) => ({
  latitude,
  latitudeDelta: span,
  longitude,
  longitudeDelta: span,
  width: 390,
});
/** A square of `size` by `size` points, one degree wide. */
const createGrid = (size: number) =>
  Array.from({ length: size * size }, (_, index) =>
    point(`p${index}`, 53.5 + Math.floor(index / size) / size, 9.5 + (index % size) / size),
  );
const list = ({ markers }: ReturnType<typeof getLayerMarkers>) =>
  markers.map(({ cluster, id }) => (cluster ? `${id}×${cluster.pointCount}` : id)).sort();

const YARD = [point('a', 54, 10), point('b', 54.0001, 10), point('c', 54, 10.0001)];
const POINTS = [...YARD, point('margin', 54, 10.9), point('far', 54, 11.5)];
const PACIFIC = [point('east', 0, -179.8), point('west', 0, 179.8), point('africa', 0, 0)];

test.each([
  ['clustered', POINTS, view(1), true, ['a×3', 'margin']],
  ['with clustering off', POINTS, view(1), false, ['a', 'b', 'c', 'margin']],
  ['as close as a cluster is fitted', POINTS, view(0.006), true, ['a', 'b', 'c']],
  ['across the date line', PACIFIC, view(1, 0, 179.9), true, ['east', 'west']],
  ['across it, unclustered', PACIFIC, view(1, 0, -179.9), false, ['east', 'west']],
  ['before layout', POINTS, view(0), true, []],
])('the markers in and around the view, %s', (_, points, viewport, isClustered, expected) => {
  expect(list(getLayerMarkers(points, viewport, isClustered))).toEqual(expected);
});

test('markers keep their order when vehicles move, or phones would remove and add them again', () => {
  const toPoints = createToPoints<MapPoint>(({ id }) => id);
  const fleet = Array.from({ length: 1000 }, (_, index) =>
    point(`p${index}`, 54 + 3 * Math.sin(index), 10 + 3 * Math.sin(index ** 2)),
  );
  const moved = fleet.map(({ id, position: { latitude, longitude } }, index) =>
    point(id, latitude + (index % 3) * 0.002, longitude),
  );
  const [before = [], after = []] = [fleet, moved].map((points) =>
    getLayerMarkers(toPoints(points), view(2), true).markers.map(({ id }) => id),
  );
  const stayed = before.filter((id) => after.includes(id));
  expect(stayed.length).toBeGreaterThan(20);
  expect(after.filter((id) => before.includes(id))).toEqual(stayed);
});

test.each([4, 0.3, 0.05])('at a span of %s, exactly the selection’s cluster is marked', (span) => {
  const points = Array.from({ length: 2000 }, (_, index) =>
    point(`p${index}`, 54 + span * 0.4 * Math.sin(index), 10 + span * 0.4 * Math.sin(index ** 2)),
  );
  for (const selected of points.slice(500, 540)) {
    const { markers } = getLayerMarkers(points, view(span), true, selected);
    const marked = markers.filter(({ cluster, id }) => cluster?.isSelected ?? id === selected.id);
    expect(marked).toHaveLength(1);
    expect(marked[0]?.cluster?.getPositions() ?? [marked[0]?.position]).toContainEqual({
      latitude: expect.closeTo(selected.position.latitude, 8),
      longitude: expect.closeTo(selected.position.longitude, 8),
    });
  }
});

const ONE_SPOT = createGrid(32).map(({ id }) => point(id, 54, 10));

test.each([0.006, 0.002, 0.0002])(
  'at a span of %s, 1,000 points on one spot are a cluster',
  (span) => {
    expect(getLayerMarkers(ONE_SPOT, view(span), true, ONE_SPOT[777])).toMatchObject({
      isThinned: false,
      markers: [{ cluster: { isSelected: true, pointCount: 1024 } }],
    });
  },
);

test.each([
  ['10,000 points', createGrid(100), view(2)],
  ['1,000 points on one spot', ONE_SPOT, view(0.002)],
])('with clustering off, %s are thinned out, the same way after a pan', (_, points, viewport) => {
  const selected = points[777];
  const shown = getLayerMarkers(points, viewport, false, selected);
  expect(shown.isThinned).toBe(true);
  expect(shown.markers.length).toBeLessThanOrEqual(MAX_MARKERS + 1);
  expect(shown.markers).toContain(selected);

  const panned = { ...viewport, longitude: 10 + viewport.longitudeDelta / 10 };
  expect(getLayerMarkers(points, panned, false, selected)).toEqual(shown);
});

test('points skip invalid positions, and stay the same list until one moves or goes', () => {
  const toPoints = createToPoints<{ id: string; position?: object | null }>(({ id }) => id);
  const invalid = [
    point('nan', Number.NaN, 10),
    point('out', 91, 10),
    { id: 'no', position: null },
  ];
  const points = toPoints([...invalid, ...YARD]);
  expect(points).toEqual(YARD);
  expect(toPoints([...invalid, ...structuredClone(YARD)])).toBe(points);
  expect(toPoints(YARD.slice(0, 2))).toHaveLength(2);
  expect(toPoints([point('a', 54, 10), point('b', 55, 10)])[1]).toEqual(point('b', 55, 10));
});
