import { isLand } from './countries.ts';
import {
  type Box,
  blob,
  cellsIn,
  contains,
  encloses,
  grow,
  hash,
  type Line,
  memoize,
  nearestOn,
  noise,
  type Point,
  project,
  roughen,
  WORLD,
} from './plane.ts';
import { fleetStreets, type Way } from './roads.ts';

/** Scatters patches over cells of the given size, more densely in some regions than in others. */
function scatter(box: Box, size: number, density: number, scale: number, corners: number): Line[] {
  return [...cellsIn(grow(box, size * scale * 1.8), size)]
    .filter(([i, j]) => hash(i, j, size) < density * (1 + 1.6 * noise(i / 4, j / 4, size)))
    .map(([i, j]) => {
      const centre: Point = [(i + hash(i, j, 1)) * size, (j + hash(i, j, 2)) * size];
      return blob(centre, size * scale * (0.3 + 0.7 * hash(i, j, 3)), corners);
    });
}

/** Smaller woods appear as the zoom level rises. */
export const woodsIn = (box: Box, zoom: number): Line[] => [
  ...(zoom >= 7 ? scatter(box, 17_000, 0.36, 0.42, zoom < 9 ? 24 : 64) : []),
  ...(zoom >= 10 ? scatter(box, 3500, 0.26, 0.3, zoom < 11 ? 12 : 24) : []),
];

/** [latitude, longitude, radius] */
const LAKES = [
  [54.122, 10.412, 4300],
  [54.335, 10.45, 3200],
  [54.386, 9.8, 2200],
  [54.272, 9.96, 2300],
  [54.175, 10.595, 1900],
  [54.205, 10.3, 1200],
  [53.755, 10.765, 3000],
  [53.59, 10.925, 3800],
  [53.955, 10.335, 1100],
  [53.569, 10.009, 800],
] as const;

const EVERYWHERE: Box = [0, 0, WORLD, WORLD];

export const lakes: readonly Line[] = LAKES.map(([latitude, longitude, radius]) => {
  const shore = blob(project({ latitude, longitude }), radius, 14);
  return roughen([...shore, ...shore.slice(0, 1)], EVERYWHERE, 60);
});

/** The Elbe and the Kiel Canal, as [latitude, longitude]. */
const RIVERS = [
  {
    width: 520,
    course: [
      [53.57, 9.66],
      [53.555, 9.8],
      [53.54, 9.9],
      [53.533, 9.99],
      [53.47, 10.06],
      [53.4, 10.18],
      [53.425, 10.35],
      [53.368, 10.56],
      [53.36, 10.72],
      [53.16, 11.04],
      [53.13, 11.25],
      [52.99, 11.75],
    ],
  },
  {
    width: 170,
    course: [
      [53.87, 9.12],
      [53.99, 9.29],
      [54.13, 9.33],
      [54.2, 9.55],
      [54.274, 9.65],
      [54.3, 9.73],
      [54.362, 9.82],
      [54.345, 9.97],
      [54.372, 10.09],
      [54.365, 10.18],
    ],
  },
] as const;

export const rivers = RIVERS.map(({ width, course }) => ({
  width,
  line: roughen(
    course.map(([latitude, longitude]) => project({ latitude, longitude })),
    EVERYWHERE,
    900,
  ),
}));

/** The coastline is coarse, so a street that it would flood gets this much land on either side. */
export const SHORE = 130;

const isWithin = (line: Line, point: Point, reach: number) =>
  nearestOn(line, point).distance < reach;

const isWater = (point: Point): boolean =>
  lakes.some((lake) => encloses(lake, point)) ||
  rivers.some(({ line, width }) => isWithin(line, point, width / 2)) ||
  !isLand(point);

/** Whether the way is one of the fleet's streets and would lie in water without its `SHORE`. */
export const needsShore = memoize(
  ({ town, line }: Way): boolean => Boolean(town) && line.some(isWater),
);

export const isDry = (point: Point): boolean =>
  fleetStreets.some(
    (way) => contains(way.box, point, SHORE) && isWithin(way.line, point, SHORE) && needsShore(way),
  ) || !isWater(point);
