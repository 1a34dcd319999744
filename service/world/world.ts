import { createRandom, cycle, type Random } from '../core/random.ts';
import { memoize } from '../maps/plane.ts';
import type { Drive } from './history.ts';
import {
  COLORS,
  FIRST_NAMES,
  KINDS,
  type Kind,
  LAST_NAMES,
  SITES,
  type SiteGroup,
} from './names.ts';
import { type Place, placeIn, towns } from './region.ts';
import { createHistories, type Habits, hasHistory, isMobile } from './schedule.ts';

/** Record counts. Those left out are derived from the size of the fleet. */
export interface Sizes {
  drivers?: number;
  addresses?: number;
  messages?: number;
  events?: number;
  orders?: number;
}

export interface WorldOptions extends Sizes {
  /** The number of vehicles and assets. */
  fleet: number;
  /** The same seed gives the same fleet. */
  seed: number;
}

/** A location saved in the company's address book. */
export interface Site extends Place {
  addressId: string;
  name1: string;
  name2: string;
  group: SiteGroup;
}

/** An edge case assigned to a unit, so that the demo fleet shows each of them. */
type Oddity =
  | 'inactive'
  | 'noPosition'
  | 'noName'
  | 'private'
  | 'longName'
  | 'unknownColor'
  | 'onlyPlate'
  | 'weakBattery'
  | 'describedPlace'
  | 'stealth'
  | 'onCall';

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

/** The state of a vehicle or asset that several resources share. */
export interface Unit {
  objectId: string;
  index: number;
  kind: Kind;
  color: string;
  name: string;
  number: string;
  licensePlate: string;
  oddity: Oddity | undefined;
  home: Site;
  /** Oldest first. The last one may be under way or planned. */
  drives: Drive[];
  /** In metres, before the first of its drives. */
  odometer: number;
  /** Decides where it drives and when. */
  random: Random;
  trailer: Unit | undefined;
  /** The towing vehicle. */
  pulledBy: Unit | undefined;
  /** The main driver, or '' without one. */
  driverId: string;
  /** Those of its driver. */
  habits: Habits | undefined;
}

export interface Driver {
  driverId: string;
  index: number;
  name: string;
  unit: Unit | undefined;
  role: 'DRIVER' | 'CO_DRIVER';
}

/** The simulated company from which all resources derive their records. */
export interface World {
  /** The start time of the simulation. */
  now: number;
  seed: number;
  sizes: Sizes;
  /** The places that vehicles drive to. */
  sites: readonly Site[];
  /** The address book: the same, unless another size was requested. */
  addresses: readonly Site[];
  units: readonly Unit[];
  /** The units that are not assets. */
  vehicles: readonly Unit[];
  /** The vehicles that have a history and no oddity. */
  ordinary: readonly Unit[];
  drivers: readonly Driver[];
  /** Returns a generator seeded by `subject`. */
  randomFor(subject: string): Random;
}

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

const randomFor = (seed: number, subject: string): Random =>
  createRandom(
    [...subject].reduce((hash, letter) => Math.imul(hash, 31) + letter.charCodeAt(0), seed),
  );

export function createWorld({ fleet, seed, ...sizes }: WorldOptions): World {
  const now = Date.now();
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
