/*
 * Turns the world-atlas country data into projected coastlines, borders and country names, and
 * tells whether a point is on land. Rings and borders pass through toShapes, which pairs each line
 * with its bounding box, so that a cheap box test can come before work on the line itself. The
 * memoized landOf and bordersOf are keyed by level of detail and feed the tiles, the land tests
 * and the names.
 */
import type { Polygon, MultiPolygon as Polygons, Position } from 'geojson';
import { feature, mesh } from 'topojson-client';
import type { MultiPolygon, Topology } from 'topojson-specification';
import {
  around,
  type Box,
  boxOf,
  contains,
  encloses,
  type Line,
  memoize,
  overlaps,
  type Point,
  project,
  roughen,
  WORLD,
} from './plane.ts';
import { installed } from './render.ts';

type Countries = Topology<{
  countries: { type: 'GeometryCollection'; geometries: MultiPolygon<{ name: string }>[] };
}>;

interface Shape {
  line: Line;
  box: Box;
}

/** Projects a line. One that crosses the date line is returned once for each side of the map. */
function toShapes(coordinates: Position[]): Shape[] {
  let previous = coordinates[0]?.[0] ?? 0;
  const line = coordinates.map((position) => {
    const longitude = position[0] ?? 0;
    // Picks the turn of the globe nearest to the previous point, so the line does not jump at the
    // date line. After 179, a longitude of -179 becomes 181, since Math.round(358 / 360) is 1.
    previous = longitude + 360 * Math.round((previous - longitude) / 360);
    return project({ latitude: position[1] ?? 0, longitude: previous });
  });
  const [left, , right] = boxOf(line);
  // Antarctica's coast circles the pole.
  if (right - left > WORLD * 0.99)
    line.push([line.at(-1)?.[0] ?? 0, 2 * WORLD], [line[0]?.[0] ?? 0, 2 * WORLD]);
  // A line that leaves the map on one side gets a copy moved by one map width, which brings the
  // part outside back in at the opposite side.
  const shift = left < 0 ? WORLD : right > WORLD ? -WORLD : 0;
  const lines = shift ? [line, line.map(([x, y]): Point => [x + shift, y])] : [line];
  return lines.map((copy) => ({ line: copy, box: boxOf(copy) }));
}

const topologyOf = (detail: string): Countries => installed(`world-atlas/countries-${detail}.json`);

const landOf = memoize((detail: string) => {
  const topology = topologyOf(detail);
  return topology.objects.countries.geometries.flatMap((country) => {
    const { geometry, properties } = feature(topology, country);
    const { type, coordinates } = geometry as Polygon | Polygons;
    const rings = type === 'Polygon' ? coordinates : coordinates.flat();
    return rings.flatMap(toShapes).map((shape) => ({ ...shape, name: properties.name }));
  });
});

const bordersOf = memoize((detail: string) => {
  const topology = topologyOf(detail);
  // The filter keeps arcs between two different countries and drops the coast, where a and b are
  // the same.
  return mesh(topology, topology.objects.countries, (a, b) => a !== b).coordinates.flatMap(
    toShapes,
  );
});

/** The shortest segment of a coastline. */
const FINEST = 30;

/** Coastlines and borders, with less detail at lower zoom levels. */
export function countriesIn(view: Box, zoom: number): { land: Line[]; borders: Line[] } {
  const detail = zoom < 7 ? '50m' : '10m';
  const visible = (shapes: readonly Shape[]) =>
    shapes
      .filter(({ box }) => overlaps(box, view))
      .map(({ line }) =>
        zoom < 8 ? line : roughen(line, view, Math.max(FINEST, WORLD / 2 ** (zoom + 6))),
      );
  return { land: visible(landOf(detail)), borders: visible(bordersOf(detail)) };
}

export const isLand = (point: Point): boolean =>
  landOf('10m').some(
    ({ box, line }) =>
      contains(box, point, 2000) && encloses(roughen(line, around(point, 0), FINEST), point),
  );

/** Faster than `isLand`, but may be wrong within a few kilometres of the coast. */
export const isRoughlyLand = (point: Point): boolean =>
  landOf('50m').some(({ box, line }) => contains(box, point) && encloses(line, point));

/** The centroid and area of the ring. */
function measure(ring: Line): { point: Point; area: number } {
  let [x, y, area] = [0, 0, 0];
  ring.forEach((a, index) => {
    const b = ring[(index + 1) % ring.length] ?? a;
    const cross = a[0] * b[1] - b[0] * a[1];
    x += (a[0] + b[0]) * cross;
    y += (a[1] + b[1]) * cross;
    area += cross / 2;
  });
  // The sign of the area cancels out in the centroid, so the ring may run either way round. A unit
  // square at the origin sums to x = 3 and area = 1, which puts its centre at 3 / 6 = 0.5.
  return { point: [x / (6 * area), y / (6 * area)], area: Math.abs(area) };
}

/** Each country's name, at the centre of its largest landmass. */
export const countryNames = memoize<void, { name: string; point: Point; area: number }[]>(() => {
  const parts = landOf('50m')
    .map(({ name, line }) => ({ name, ...measure(line) }))
    .filter(({ point }) => contains([0, 0, WORLD, WORLD], point))
    .sort((a, b) => a.area - b.area);
  // Later entries replace earlier ones in a Map, so the ascending sort leaves each country with
  // its largest part.
  return [...new Map(parts.map((part) => [part.name, part])).values()];
});
