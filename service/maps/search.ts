import type { Position } from '../world/geometry.ts';
import { gridIn } from './grid.ts';
import { isDry } from './nature.ts';
import {
  along,
  around,
  type Box,
  boxOf,
  cellsIn,
  contains,
  gap,
  hash,
  memoize,
  nearestOn,
  type Point,
  project,
  unproject,
} from './plane.ts';
import { fleetStreets, fleetWaysIn, linksIn, type Way } from './roads.ts';
import { type Settlement, settlementAt, settlements, settlementsIn, zipOf } from './settlements.ts';

/** A settlement, or a spot on one of its ways. */
interface Spot {
  point: Point;
  settlement: Settlement;
  street?: string;
  house?: number;
}

/** Beyond this distance from the nearest settlement, there are no addresses. */
const WILDERNESS = 400_000;

function countryName(code: string, language: string): string | undefined {
  try {
    return new Intl.DisplayNames(language, { type: 'region' }).of(code);
  } catch {
    return countryName(code, 'en-GB');
  }
}

function addressOf({ settlement, street, house }: Spot, language: string) {
  const { name, country, state } = settlement;
  const postalCode = zipOf(settlement);
  const firstLine = [street, house].filter(Boolean).join(' ');
  return {
    freeformAddress: [firstLine, `${postalCode} ${name}`].filter(Boolean).join(', '),
    country: countryName(country, language),
    countryCode: country,
    countrySubdivision: state,
    localName: name,
    municipality: name,
    postalCode,
    streetName: street,
    streetNumber: house?.toString(),
  };
}

function toResult(spot: Spot, index: number, language: string) {
  const { latitude, longitude } = unproject(spot.point);
  return {
    id: `${spot.point.map(Math.round).join('-')}-${spot.street ?? ''}`,
    score: 10 - index / 1000,
    position: { lat: Number(latitude.toFixed(6)), lon: Number(longitude.toFixed(6)) },
    address: addressOf(spot, language),
  };
}

const townOf = memoize((way: Way) => settlements().find(({ town }) => town === way.town));

function spotOn(way: Way, share: number): Spot {
  const point = along(way.line, share);
  const { name, houses, town } = way;
  return {
    point,
    settlement: (town && townOf(way)) ?? settlementAt(point),
    street: name,
    house: houses && Math.round(houses[0] + share * (houses[1] - houses[0])),
  };
}

export const waysIn = (box: Box): Way[] => [
  ...fleetWaysIn(box),
  ...linksIn(box, Infinity),
  ...gridIn(box).streets,
];

/** The nearest of the ways. Where they cross, the earlier one wins. */
export function nearestWay(point: Point, ways: readonly Way[]) {
  return ways
    .map((way) => ({ way, ...nearestOn(way.line, point) }))
    .sort((a, b) => Math.round(a.distance) - Math.round(b.distance))[0];
}

/** The nearest address. Returns `undefined` on water and in the wilderness. */
function spotAt(point: Point): Spot | undefined {
  const settlement = settlementAt(point);
  if (gap(settlement.point, point) > WILDERNESS) return undefined;
  const nearest = nearestWay(point, waysIn(around(point, 1200)));
  const isOnBridge = nearest && !nearest.way.houses && nearest.distance < 20;
  if (!isOnBridge && !isDry(point)) return undefined;
  return nearest ? spotOn(nearest.way, nearest.share) : { point, settlement };
}

export function findAddress(position: Position, language: string) {
  const spot = spotAt(project(position));
  return spot ? [addressOf(spot, language)] : [];
}

/** Ignores case and accents, and accepts "ss" for "ß". */
const fold = (text: string): string =>
  text.toLowerCase().replaceAll('ß', 'ss').normalize('NFD').replace(/\p{M}/gu, '');

/** The pieces of each street near the centre, by name. */
const streetsOf = memoize((settlement: Settlement) => {
  const { point, radius, town } = settlement;
  const area = around(point, Math.min(radius, 3000));
  const near = settlementsIn(area);
  const grid = gridIn(area).streets.filter(
    ({ line }) => settlementAt(along(line, 0.5), near) === settlement,
  );
  const byName = new Map<string, Way[]>();
  for (const way of [...fleetStreets.filter((it) => it.town === town), ...grid]) {
    byName.set(way.name, [...(byName.get(way.name) ?? []), way]);
  }
  return [...byName].map(([name, pieces]) => ({ key: fold(name), pieces }));
});

/** The house on one of the pieces, or the closest number that exists. */
function findHouse(pieces: readonly Way[], house: number): Spot | undefined {
  const [best] = pieces
    .map((way) => {
      const [first, last] = way.houses ?? [1, 1];
      const nearest = Math.max(first, Math.min(last, house));
      // A grid street's first and last house stand just off the junction.
      const share = Math.max(
        way.town ? 0 : 0.03,
        Math.min(way.town ? 1 : 0.97, (nearest - first) / (last - first)),
      );
      return { way, share, miss: Math.abs(nearest - house) };
    })
    .sort((a, b) => a.miss - b.miss);
  return best && spotOn(best.way, best.share);
}

/** The fleet's towns first, then by size. */
const searchIndex = memoize<void, { settlement: Settlement; key: string }[]>(() =>
  settlements()
    .map((settlement) => ({
      settlement,
      key: fold(` ${zipOf(settlement)} ${settlement.name}`).replaceAll('-', ' '),
    }))
    .sort((a, b) => Number(!a.settlement.town) - Number(!b.settlement.town)),
);

function* matches(words: readonly string[], house: number): Generator<Spot> {
  const candidates = searchIndex().map(({ settlement, key }) => ({
    settlement,
    rest: words.filter((word) => !key.includes(` ${word}`)),
  }));
  for (const { settlement, rest } of candidates) {
    if (!rest.length) yield { point: settlement.point, settlement };
  }
  // Laying out a town's streets takes time, so only the likeliest towns are searched.
  const likely = candidates
    .filter(({ settlement, rest }) => settlement.town || rest.length < words.length)
    .sort((a, b) => a.rest.length - b.rest.length)
    .slice(0, 30);
  for (const { settlement, rest } of likely) {
    for (const { key, pieces } of streetsOf(settlement)) {
      const spot = rest.every((word) => key.includes(word)) && findHouse(pieces, house);
      if (spot && isDry(spot.point)) yield spot;
    }
  }
}

/** Not 1: the fleet's streets all start at the centre of their town. */
const ANY_HOUSE = 24;

/** Finds the places and streets that match every word. A short number is taken as a house number. */
export function findPlaces(text: string, limit: number, language: string) {
  const words = fold(text)
    .split(/[\s,.-]+/)
    .filter(Boolean);
  const isHouse = (word: string) => /^\d{1,3}$/.test(word);
  const names = words.filter((word) => !isHouse(word));
  const found: Spot[] = [];
  for (const spot of names.length ? matches(names, Number(words.find(isHouse) ?? ANY_HOUSE)) : []) {
    if (found.length >= limit) break;
    found.push(spot);
  }
  return found.map((spot, index) => toResult(spot, index, language));
}

/** A station on a street near the site, if there is one. */
function stationNear(site: Point): Spot[] {
  const nearest = nearestWay(site, gridIn(around(site, 0)).streets);
  const spot = nearest && spotOn(nearest.way, 0.5);
  return spot && gap(spot.settlement.point, site) < WILDERNESS && isDry(spot.point) ? [spot] : [];
}

/** One in a village, and more the larger a settlement is. */
const stationsOf = memoize(({ point, radius, population }: Settlement): Spot[] => {
  const count = Math.min(24, Math.ceil(Math.sqrt(population) / 50));
  return [...Array(count).keys()].flatMap((index) => {
    const offset = (salt: number) => (hash(...point, index * 2 + salt) - 0.5) * 1.4 * radius;
    return stationNear([point[0] + offset(0), point[1] + offset(1)]);
  });
});

const RURAL_SPACING = 12_000;

/** Those in settlements, largest first, then those in the countryside unless the box is very large. */
function* stationsNear(box: Box): Generator<Spot> {
  for (const settlement of settlementsIn(box)) yield* stationsOf(settlement);
  if (gap([box[0], box[1]], [box[2], box[3]]) > 20 * RURAL_SPACING) return;
  for (const [i, j] of cellsIn(box, RURAL_SPACING)) {
    yield* stationNear([(i + hash(i, j, 1)) * RURAL_SPACING, (j + hash(i, j, 2)) * RURAL_SPACING]);
  }
}

export function chargingStations(
  topLeft: Position,
  bottomRight: Position,
  limit: number,
  language: string,
) {
  const box = boxOf([project(topLeft), project(bottomRight)]);
  const found = new Map<string, Spot>();
  for (const spot of stationsNear(box)) {
    if (found.size >= limit) break;
    if (contains(box, spot.point)) found.set(String(spot.point), spot);
  }
  return [...found.values()].map((spot, index) => toResult(spot, index, language));
}
