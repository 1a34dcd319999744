/*
 * Builds the whole demo world from a seed and the wanted sizes: sites first, then units based at
 * them, couplings, drivers and finally the units' histories. Each of these groups draws from a
 * random stream of its own, derived from the seed and a subject, so more draws in one do not shift
 * the others. Only `now` comes from the clock. The units are filled in step by step, so the order
 * of the calls in `createWorld` matters.
 */
import { createRandom, cycle, type Random } from '../core/random.ts';
import { memoize } from '../maps/plane.ts';
import { COLORS, FIRST_NAMES, KINDS, LAST_NAMES, SITES } from './names.ts';
import { placeIn, towns } from './region.ts';
import { createHistories, hasHistory, isMobile } from './schedule.ts';
import type { Driver, Oddity, Site, Unit, World, WorldOptions } from './world.ts';

/**
 * The key is the unit's index modulo 60. As the pattern of kinds has 15 entries, an oddity meets
 * the same kind each time: units 53 and 113 are both on call, and both are a `Pritsche`.
 */
const ODDITIES: Readonly<Record<number, Oddity>> = {
  4: 'private',
  8: 'inactive',
  13: 'noPosition',
  16: 'noName',
  20: 'unknownColor',
  24: 'longName',
  30: 'describedPlace',
  35: 'onlyPlate',
  39: 'stealth',
  47: 'inactive',
  51: 'weakBattery',
  53: 'onCall',
};

/**
 * Also the length of the list that `createUnit` chooses homes from.
 */
const SITE_COUNT = 48;

function createSites(length: number, random: Random): Site[] {
  return Array.from({ length }, (_, index) => {
    const [name1, name2, group] = cycle(SITES, index);
    const town = cycle(towns, index * 7);
    const place = placeIn(town, random.pick(town.streets), random.between(0.3, 1));
    const branch = index < SITE_COUNT ? name2 : `Filiale ${index + 1}`;
    return { ...place, addressId: `a${index + 1}`, name1, name2: branch, group };
  });
}

function createUnit(index: number, seed: number, sites: readonly Site[], random: Random): Unit {
  const kind = cycle(KINDS, index);
  // The first three of the 16 entries in `SITES` are the depots, so adding a multiple of 16 lands
  // on a depot again: 1 + 16 = 17 is another `Depot Süd`.
  const depot = random.whole(0, 2) + 16 * random.whole(0, 2);
  // The edge cases repeat every 60 units.
  const oddity = ODDITIES[index % 60];
  // From there, it is five kilometres to the other end of the town.
  const home = cycle(sites, oddity === 'onCall' ? 9 : depot);
  const number = String(101 + index);
  return {
    objectId: String(1001 + index),
    index,
    kind,
    color: oddity === 'unknownColor' ? 'uk' : random.pick(COLORS),
    name: `${kind.label} ${home.town.name} ${number}`,
    number,
    licensePlate: `${home.town.plate} NK ${number}`,
    oddity,
    home,
    drives: [],
    odometer: random.whole(2_000, 480_000) * 1000,
    random: createRandom(seed + index),
    trailer: undefined,
    pulledBy: undefined,
    driverId: '',
    habits: undefined,
  };
}

/**
 * Pairs by position in both lists, so a puller gets at most one trailer. Both sides of the link
 * are set together, and a trailer without a partner keeps `pulledBy` undefined.
 */
function couple(units: readonly Unit[], random: Random): void {
  const pullers = units.filter(({ kind }) => kind.label === 'Lkw' || kind.label === 'Sattelzug');
  const trailers = units.filter(({ kind }) => kind.objectClass === 'TRAILER');
  for (const [index, trailer] of trailers.entries()) {
    const puller = pullers[index];
    if (!puller || !random.chance(0.7)) continue;
    trailer.pulledBy = puller;
    puller.trailer = trailer;
  }
}

const CARS = ['Kombi', 'Pkw', 'Servicewagen'];

/** Cars have no driver of their own, so the drivers at their place in the list are free. */
function createDrivers(length: number, vehicles: readonly Unit[]): Driver[] {
  return Array.from({ length }, (_, index) => {
    // Every eleventh driver rides along with the vehicle three places earlier. Driver 10 would
    // have the `Servicewagen`, a car, and joins the `Kühlwagen` at place 7 instead.
    const isCoDriver = index % 11 === 10;
    const unit = vehicles[isCoDriver ? index - 3 : index];
    const hasSeat = unit && isMobile(unit) && !CARS.includes(unit.kind.label);
    return {
      index,
      unit: hasSeat ? unit : undefined,
      role: isCoDriver ? 'CO_DRIVER' : 'DRIVER',
      driverId: String(401 + index),
      name: `${cycle(FIRST_NAMES, index)} ${cycle(LAST_NAMES, index + Math.floor(index / 29))}`,
    };
  });
}

/** Cached, because the routes between them are. */
const sitesOf = memoize((seed: number) => createSites(SITE_COUNT, randomFor(seed, 'sites')));

/**
 * Mixes the subject into the seed, letter by letter. `Math.imul` keeps the product within 32 bits.
 * Seed 7 and the subject `a` give 7 * 31 + 97 = 314.
 */
const randomFor = (seed: number, subject: string): Random =>
  createRandom(
    [...subject].reduce((hash, letter) => Math.imul(hash, 31) + letter.charCodeAt(0), seed),
  );

export function createWorld({ fleet, seed, ...sizes }: WorldOptions): World {
  const now = Date.now();
  // Worlds with the same seed share these objects, so they must not be modified.
  const sites = sitesOf(seed);
  const random = randomFor(seed, 'units');
  const units = Array.from({ length: fleet }, (_, index) => createUnit(index, seed, sites, random));
  couple(units, randomFor(seed, 'couplings'));
  const vehicles = units.filter(({ kind }) => kind.objectClass === 'VEHICLE');
  const drivers = createDrivers(sizes.drivers ?? vehicles.length, vehicles);
  for (const { unit, role, driverId } of drivers) {
    if (unit && role === 'DRIVER') unit.driverId = driverId;
  }
  createHistories(units, sites, now);
  return {
    now,
    seed,
    sizes,
    sites,
    addresses: createSites(sizes.addresses ?? SITE_COUNT, randomFor(seed, 'sites')),
    units,
    vehicles,
    ordinary: vehicles.filter((unit) => hasHistory(unit) && !unit.oddity),
    drivers,
    randomFor: (subject) => randomFor(seed, subject),
  };
}
