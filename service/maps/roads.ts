/*
 * Turns the fleet's streets and roads into ways in map metres, and invents links between
 * settlements. The fleet's ways are built when the module loads, whereas links are worked out on
 * first use, one settlement at a time, and then kept. Both queries finish by testing each way's
 * box against the requested one. Links depend only on fixed coordinates and populations, so a pair
 * of settlements has the same road and number in each query.
 */
import { HOUSES_PER_STREET, roads, type Town, towns } from '../world/region.ts';
import { isLand, isRoughlyLand } from './countries.ts';
import {
  along,
  type Box,
  boxOf,
  contains,
  gap,
  hash,
  type Line,
  memoize,
  mix,
  noise,
  overlaps,
  type Point,
  project,
} from './plane.ts';
import { type Settlement, settlements } from './settlements.ts';

export interface Way {
  kind: 'motorway' | 'primary' | 'secondary' | 'avenue' | 'lane' | 'street';
  name: string;
  line: Line;
  box: Box;
  /** The house numbers at the start and the end of the line. */
  houses?: readonly [first: number, last: number];
  /** Set for the streets that the fleet drives on. */
  town?: Town;
}

export const createWay = (way: Omit<Way, 'box'>): Way => ({ ...way, box: boxOf(way.line) });

export const fleetStreets = towns.flatMap((town) =>
  town.streets.map(({ name, line }) =>
    createWay({
      kind: 'avenue',
      name,
      line: line.map(project),
      houses: [1, 1 + HOUSES_PER_STREET],
      town,
    }),
  ),
);

/**
 * These have no house numbers, and the address search relies on that to accept a point within 20
 * map metres of one as a bridge, even over water.
 */
const fleetRoads = roads.map(({ name, motorway, line }) =>
  createWay({ kind: motorway ? 'motorway' : 'primary', name, line: line.map(project) }),
);

/** In here, the fleet's roads are the only major ones. */
const REGION = boxOf([
  project({ latitude: 54.8, longitude: 8.3 }),
  project({ latitude: 53.57, longitude: 11.05 }),
]);

/** Each class of road links the settlements of at least `population` that are within `reach`. */
const CLASSES = [
  { kind: 'motorway', letter: 'A', population: 140_000, reach: 450_000, minZoom: 6 },
  { kind: 'primary', letter: 'B', population: 20_000, reach: 130_000, minZoom: 8 },
  { kind: 'secondary', letter: 'L', population: 0, reach: 40_000, minZoom: 9 },
] as const;

/**
 * The sway is a share of the length, at most 11%, and the sine brings it to zero at both ends, so
 * the road still meets its settlements. A link of 40,000 m gets 40 pieces, one of 5000 m the
 * minimum of 16.
 */
function wind(from: Point, to: Point): Line {
  const length = gap(from, to);
  const pieces = Math.max(16, Math.ceil(length / 1000));
  return Array.from({ length: pieces + 1 }, (_, index) => {
    const share = index / pieces;
    const [x, y] = mix(from, to, share);
    const sway = 0.09 * noise(share * 3, 0, from[0]) + 0.02 * noise(share * 9, 0, to[0]);
    const aside = sway * Math.sin(share * Math.PI);
    return [x + (to[1] - from[1]) * aside, y - (to[0] - from[0]) * aside];
  });
}

/** Two settlements are linked unless a third one lies between them. */
const networks = CLASSES.map(({ kind, letter, population, reach, minZoom }) => {
  const members = memoize<void, Settlement[]>(() =>
    settlements().filter((it) => it.population >= population),
  );
  const isOnLand = kind === 'secondary' ? isLand : isRoughlyLand;
  // The cache goes by object identity, which works because `settlements()` keeps returning the
  // same objects.
  const linksFrom = memoize(({ point: from, town }: Settlement): Way[] => {
    const near = members().filter(({ point }) => point !== from && gap(point, from) < reach);
    return near
      .filter(({ point: to, town: other }) => {
        // Only the western end creates a link, so a pair isn't drawn twice. Two fleet towns are
        // left to the fleet's own roads.
        if (to[0] <= from[0] || (town && other)) return false;
        const middle = mix(from, to, 0.5);
        if (kind !== 'secondary' && contains(REGION, middle)) return false;
        // With ends 100 km apart, another member within 52 km of the midpoint suppresses the link.
        return !near.some(({ point }) => point !== to && gap(point, middle) < gap(from, to) * 0.52);
      })
      .map(({ point: to }) => {
        // Numbers run from 24 to 98.
        const name = `${letter} ${24 + Math.floor(hash(from[0], to[0]) * 75)}`;
        return createWay({ kind, name, line: wind(from, to) });
      })
      .filter(({ line }) =>
        [0.15, 0.3, 0.4, 0.5, 0.6, 0.7, 0.85].every((share) => isOnLand(along(line, share))),
      );
  });
  // The box is widened by `reach` because a link may start outside it and still cross it.
  return (box: Box, zoom: number): Way[] =>
    zoom < minZoom
      ? []
      : members()
          .filter(({ point }) => contains(box, point, reach))
          .flatMap(linksFrom);
});

/** The ways that vehicles really drive on. */
export const fleetWaysIn = (box: Box): Way[] =>
  [...fleetRoads, ...fleetStreets].filter((way) => overlaps(way.box, box));

/** The invented roads between all other settlements. */
export const linksIn = (box: Box, zoom: number): Way[] =>
  networks.flatMap((network) => network(box, zoom)).filter((way) => overlaps(way.box, box));
