/*
 * Builds a small road map once, when the module loads, and finds routes on it. The tables of towns
 * and roads become towns with streets, and bent lines between neighbouring stops, with random
 * generators made from the table indexes. placeIn and stopAt produce the places where drives begin
 * and end. findWay joins two of them: from the first place along its street to the town centre,
 * over the roads between the towns, and out along the second street. The fastest ways from a town
 * are worked out on first use and kept, which relies on towns and roads staying the same after
 * loading.
 */
import { createRandom, cycle } from '../core/random.ts';
import { bend, between, distance, move, type Position } from './geometry.ts';

export interface Town {
  name: string;
  zip: string;
  /** The licence plate prefix. */
  plate: string;
  phone: string;
  position: Position;
  streets: readonly Street[];
}

/** Runs outwards from the town centre. */
export interface Street {
  name: string;
  line: readonly Position[];
}

export interface Road {
  name: string;
  motorway: boolean;
  from: Town;
  to: Town;
  /**
   * Runs from `from` to `to`. alongRoad reverses its points for a drive the other way.
   */
  line: readonly Position[];
}

/** A street address. */
export interface Place {
  town: Town;
  street: Street;
  house: number;
  position: Position;
  /** For a place that is not on that street. */
  address?: string;
}

/** [name, zip, plate, phone, latitude, longitude, direction of open water] */
type TownEntry = [string, string, string, string, number, number, number?];

/**
 * The order matters: an entry's index seeds its streets and picks their names, so a new town in
 * the middle changes the streets of all towns after it.
 */
const TOWNS: readonly TownEntry[] = [
  ['Kiel', '24103', 'KI', '0431', 54.3165, 10.123, 45],
  ['Lübeck', '23552', 'HL', '0451', 53.8655, 10.6866],
  ['Neumünster', '24534', 'NMS', '04321', 54.0736, 9.9816],
  ['Rendsburg', '24768', 'RD', '04331', 54.303, 9.666],
  ['Schleswig', '24837', 'SL', '04621', 54.5204, 9.5599, 135],
  ['Flensburg', '24937', 'FL', '0461', 54.7837, 9.4357, 40],
  ['Husum', '25813', 'NF', '04841', 54.4768, 9.0511, 250],
  ['Heide', '25746', 'HEI', '0481', 54.1955, 9.0983],
  ['Itzehoe', '25524', 'IZ', '04821', 53.925, 9.516],
  ['Elmshorn', '25335', 'PI', '04121', 53.753, 9.652],
  ['Hamburg', '20095', 'HH', '040', 53.5611, 9.9937],
  ['Ahrensburg', '22926', 'OD', '04102', 53.6745, 10.2361],
  ['Bad Oldesloe', '23843', 'OD', '04531', 53.8117, 10.374],
  ['Bad Segeberg', '23795', 'SE', '04551', 53.936, 10.309],
  ['Bad Bramstedt', '24576', 'SE', '04192', 53.9186, 9.8846],
  ['Eutin', '23701', 'OH', '04521', 54.1378, 10.618],
  ['Plön', '24306', 'PLÖ', '04522', 54.1623, 10.4215],
  ['Preetz', '24211', 'PLÖ', '04342', 54.2368, 10.2779],
  ['Lütjenburg', '24321', 'PLÖ', '04381', 54.292, 10.592],
  ['Oldenburg in Holstein', '23758', 'OH', '04361', 54.292, 10.886],
  ['Neustadt in Holstein', '23730', 'OH', '04561', 54.1104, 10.8086, 140],
  ['Eckernförde', '24340', 'RD', '04351', 54.4712, 9.8274, 80],
  ['Kappeln', '24376', 'SL', '04642', 54.6614, 9.9244, 90],
  ['Büsum', '25761', 'HEI', '04834', 54.1332, 8.8586, 200],
];

/** A name that begins with "A" is a motorway. */
const ROADS: readonly (readonly [name: string, ...towns: string[]])[] = [
  ['A 7', 'Hamburg', 'Bad Bramstedt', 'Neumünster', 'Rendsburg', 'Schleswig', 'Flensburg'],
  ['A 1', 'Hamburg', 'Ahrensburg', 'Bad Oldesloe', 'Lübeck', 'Neustadt in Holstein'],
  ['A 1', 'Neustadt in Holstein', 'Oldenburg in Holstein'],
  ['A 23', 'Hamburg', 'Elmshorn', 'Itzehoe', 'Heide'],
  ['A 21', 'Kiel', 'Preetz', 'Bad Segeberg', 'Bad Oldesloe'],
  ['A 215', 'Kiel', 'Neumünster'],
  ['A 20', 'Bad Segeberg', 'Lübeck'],
  ['B 76', 'Schleswig', 'Eckernförde', 'Kiel'],
  ['B 76', 'Preetz', 'Plön', 'Eutin', 'Neustadt in Holstein'],
  ['B 203', 'Büsum', 'Heide', 'Rendsburg', 'Eckernförde', 'Kappeln'],
  ['B 5', 'Heide', 'Husum'],
  ['B 200', 'Husum', 'Flensburg'],
  ['B 201', 'Husum', 'Schleswig', 'Kappeln'],
  ['B 199', 'Flensburg', 'Kappeln'],
  ['B 202', 'Rendsburg', 'Kiel', 'Lütjenburg', 'Oldenburg in Holstein'],
  ['B 205', 'Neumünster', 'Bad Segeberg'],
  ['B 206', 'Itzehoe', 'Bad Bramstedt', 'Bad Segeberg'],
  ['B 430', 'Neumünster', 'Plön', 'Lütjenburg'],
];

const STREETS = [
  'Bahnhofstraße',
  'Industriestraße',
  'Mühlenweg',
  'Hauptstraße',
  'Gewerbering',
  'Schulstraße',
  'Werftstraße',
  'Birkenallee',
  'Lindenstraße',
  'Am Güterbahnhof',
];
/**
 * Must not exceed the number of names in STREETS, or a town would get two streets of the same
 * name.
 */
const STREETS_PER_TOWN = 6;
export const HOUSES_PER_STREET = 140;

/**
 * Inland, the streets lie 60 degrees apart before a random shift of up to 8. On the coast they
 * share 250 degrees that begin 75 past the water: Kiel, with water at 45, gets headings from 120
 * to about 328.
 */
function layStreets(position: Position, water: number | undefined, index: number): Street[] {
  // Values are drawn in a fixed order, street by street, so an additional draw would change
  // everything drawn after it.
  const random = createRandom(index);
  // Spread the streets all around the town, or only on the land side if it is on the coast.
  const [first, sector] = water === undefined ? [random.between(0, 60), 360] : [water + 75, 250];
  return Array.from({ length: STREETS_PER_TOWN }, (_, number) => {
    const heading = first + (number * sector) / STREETS_PER_TOWN + random.between(-8, 8);
    const end = move(position, heading, random.between(900, 2400));
    return {
      name: cycle(STREETS, index * 3 + number),
      line: bend(position, end, random.between(-0.12, 0.12), 8),
    };
  });
}

export const towns: readonly Town[] = TOWNS.map((entry, index) => {
  const [name, zip, plate, phone, latitude, longitude, water] = entry;
  const position = { latitude, longitude };
  return { name, zip, plate, phone, position, streets: layStreets(position, water, index) };
});

/**
 * The roads are built with this while the module loads, so a misspelt town in ROADS stops the
 * program at once instead of leaving a gap in the network.
 */
export function townNamed(name: string): Town {
  const town = towns.find((candidate) => candidate.name === name);
  if (!town) throw new Error(`No town "${name}".`);
  return town;
}

/**
 * Has to come after `towns`, which townNamed reads here. Adding 100 keeps these seeds apart from
 * those of the towns.
 */
export const roads: readonly Road[] = ROADS.flatMap(([name, ...stops], index) => {
  const random = createRandom(100 + index);
  // Dropping the first stop shifts the indexes by one, so stops[leg] is the stop before this one.
  // The "A 7" lists six towns and yields five roads, the first from Hamburg to Bad Bramstedt.
  return stops.slice(1).map((stop, leg) => {
    const from = townNamed(stops[leg] ?? stop);
    const to = townNamed(stop);
    // A longer road gets more pieces: a distance of 2000 gives 2.5, rounded up to 3.
    const pieces = Math.ceil(distance(from.position, to.position) / 800);
    const line = bend(from.position, to.position, random.between(-0.07, 0.07), pieces);
    return { name, motorway: name.startsWith('A'), from, to, line };
  });
});

/** The address at the fraction `share` of the street's length. */
export function placeIn(town: Town, street: Street, share: number): Place {
  // A fractional index into the line. With 9 points, a share of 0.3 gives 2.4, which is 0.4 of the
  // way from point 2 to point 3, and house 43. The share must be between 0 and 1; at exactly 1
  // both neighbours are the last point.
  const at = share * (street.line.length - 1);
  const from = street.line[Math.floor(at)] ?? town.position;
  const to = street.line[Math.ceil(at)] ?? from;
  const position = between(from, to, at % 1);
  return { town, street, house: 1 + Math.round(share * HOUSES_PER_STREET), position };
}

/** Where a drive begins or ends. */
export interface Stop extends Place {
  /** In the address book. */
  addressId: string;
}

export const addressText = ({ address, town, street, house }: Place): string =>
  address || `${street.name} ${house}, ${town.zip} ${town.name}`;

/** A stop anywhere, which is reached through the nearest town. */
export function stopAt(position: Position, address: string, addressId: string): Stop {
  // Keeps the earlier item when two are equally near, and throws on an empty list because reduce
  // has no initial value.
  const nearest = <Item>(items: readonly Item[], positionOf: (item: Item) => Position): Item =>
    items.reduce((best, item) =>
      distance(position, positionOf(item)) < distance(position, positionOf(best)) ? item : best,
    );
  const town = nearest(towns, (candidate) => candidate.position);
  // Compares the outer ends of the streets, so the route leaves the town roughly towards the stop.
  const street = nearest(town.streets, ({ line }) => line.at(-1) ?? town.position);
  // The house number only fills the field, as addressText prefers the address. The position stays
  // the real one, so a route ends with a straight line from the street to it.
  return { town, street, house: 1, position, address, addressId };
}

/** A point on a route, with the road that leads to it. */
export interface Waypoint {
  position: Position;
  /** "A 7, 24768 Rendsburg" or "Hauptstraße, 24103 Kiel". */
  description: string;
  /** km/h */
  limit: number;
}

function alongRoad({ name, motorway, from, to, line }: Road, backwards: boolean): Waypoint[] {
  const points = line.map((position, index) => {
    // The first half of the points names the town where the road begins, the rest the other one.
    // Of 5 points, 0 to 2 belong to `from`.
    const town = index * 2 < line.length ? from : to;
    return {
      position,
      description: `${name}, ${town.zip} ${town.name}`,
      limit: motorway ? 110 : 80,
    };
  });
  // Reversed only after the towns are assigned, so each point keeps its own. The array is a new
  // one, so the road's line is not affected.
  return backwards ? points.reverse() : points;
}

function alongStreet({ town, street, position }: Place): Waypoint[] {
  // Streets run outwards, so the points nearer to the centre than the place are those passed on
  // the way to it. A place beyond the end of the street keeps them all.
  const length = distance(town.position, position);
  const description = `${street.name}, ${town.zip} ${town.name}`;
  return [...street.line.filter((point) => distance(town.position, point) < length), position].map(
    (point) => ({ position: point, description, limit: 40 }),
  );
}

/** Caches the fastest routes from each town to every other. */
const waysFrom = new Map<Town, ReadonlyMap<Town, readonly Waypoint[]>>();

/**
 * Dijkstra's algorithm: `open` holds the best way known so far to each town in reach, and `ways`
 * those that are final. The start has an empty way, and a town without a connection would be
 * missing from the result.
 */
function findWays(start: Town): ReadonlyMap<Town, readonly Waypoint[]> {
  const ways = new Map<Town, readonly Waypoint[]>();
  const open = new Map<Town, { time: number; way: readonly Waypoint[] }>([
    [start, { time: 0, way: [] }],
  ]);
  while (open.size) {
    // The town reached earliest is final, because any detour through another open town would take
    // at least as long.
    const [town, { time, way }] = [...open].reduce((a, b) => (b[1].time < a[1].time ? b : a));
    open.delete(town);
    ways.set(town, way);
    for (const road of roads) {
      if (road.from !== town && road.to !== town) continue;
      const next = road.from === town ? road.to : road.from;
      if (ways.has(next)) continue;
      const length = distance(town.position, next.position);
      // Uses the straight distance instead of the bent line. The speeds must match the limits in
      // alongRoad, or the way chosen would not be the fastest one to drive.
      const arrival = time + length / (road.motorway ? 110 : 80);
      if (arrival < (open.get(next)?.time ?? Number.POSITIVE_INFINITY)) {
        open.set(next, { time: arrival, way: [...way, ...alongRoad(road, road.to === town)] });
      }
    }
  }
  return ways;
}

/** The door-to-door route. */
export function findWay(from: Place, to: Place): Waypoint[] {
  // Within one town the way between is empty, so the route still passes through the centre. The
  // cached waypoints are shared between routes, so callers must not change them.
  const ways = waysFrom.get(from.town) ?? findWays(from.town);
  waysFrom.set(from.town, ways);
  return [...alongStreet(from).reverse(), ...(ways.get(to.town) ?? []), ...alongStreet(to)];
}
