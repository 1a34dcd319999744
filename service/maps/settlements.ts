import { PLACES } from '../data/places.ts';
import { type Town, towns } from '../world/region.ts';
import { type Box, blob, contains, gap, hash, memoize, type Point, project } from './plane.ts';

export interface Settlement {
  name: string;
  country: string;
  state?: string;
  population: number;
  point: Point;
  /** The mean radius of the built-up area. */
  radius: number;
  /** Set for the towns that the fleet drives to. */
  town?: Town;
}

const townPoints = towns.map((town) => ({ town, point: project(town.position) }));

/** Largest first. */
export const settlements = memoize<void, readonly Settlement[]>(() =>
  PLACES.split('\n').map((row) => {
    const [name = '', country = '', people, latitude, longitude, state] = row.split(';');
    const population = Number(people);
    const point = project({ latitude: Number(latitude), longitude: Number(longitude) });
    const radius = Math.min(22_000, 200 + 13 * Math.sqrt(population));
    const own = townPoints.find((it) => it.town.name === name && gap(it.point, point) < 10_000);
    return { name, country, state, population, point, radius, ...own };
  }),
);

export const outlineOf = memoize(({ point, radius }: Settlement) => blob(point, radius));

/** The settlements whose built-up area may reach into the box. */
export const settlementsIn = (box: Box): Settlement[] =>
  settlements().filter(({ point, radius }) => contains(box, point, radius * 1.8));

/** The settlement that a point belongs to. Larger ones reach further. */
export function settlementAt(point: Point, candidates = settlements()): Settlement {
  const remoteness = (settlement: Settlement) => gap(settlement.point, point) - settlement.radius;
  return candidates.reduce((a, b) => (remoteness(b) < remoteness(a) ? b : a));
}

/** Invented, except in the fleet's towns; their neighbours share the first two digits. */
export function zipOf({ town, point, country }: Settlement): string {
  if (town) return town.zip;
  const digits = String(10_000 + Math.floor(hash(...point) * 90_000));
  const near = country === 'DE' && townPoints.find((it) => gap(it.point, point) < 45_000);
  return near ? near.town.zip.slice(0, 2) + digits.slice(2) : digits;
}
