import { DAY, HOUR } from '../core/clock.ts';
import { createRandom, cycle, type Random } from '../core/random.ts';
import { move, type Position } from './geometry.ts';
import { durationOf, type Journey, planJourney } from './journey.ts';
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
import { createShift, type Shift } from './shifts.ts';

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
  | 'stealth';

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
  /** Where it is parked, or where its current journey began. */
  site: Site;
  journey: Journey<Site> | undefined;
  /** When it last stopped. */
  stoppedAt: number;
  /** In metres, as of the last stop. */
  odometer: number;
  /** The towing vehicle. */
  pulledBy: Unit | undefined;
  /** The main driver, or '' without one. */
  driverId: string;
}

export interface Driver {
  driverId: string;
  index: number;
  name: string;
  unit: Unit | undefined;
  role: 'DRIVER' | 'CO_DRIVER';
  shift: Shift;
}

/** The simulated company from which all resources derive their records. */
export interface World {
  /** The start time of the simulation. */
  now: number;
  seed: number;
  sizes: Sizes;
  /** The places that vehicles drive to. */
  sites: readonly Site[];
  /** The address book: `sites`, unless another size was requested. */
  addresses: readonly Site[];
  units: readonly Unit[];
  /** The units that are not assets. */
  vehicles: readonly Unit[];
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

/** Two in five vehicles are on the road; the others have been parked for minutes or hours. */
function createUnit(index: number, now: number, sites: readonly Site[], random: Random): Unit {
  const kind = cycle(KINDS, index);
  // The edge cases repeat every 60 units.
  const oddity = ODDITIES[index % 60];
  const home = cycle(sites, random.whole(0, 2) + 16 * random.whole(0, 2));
  const site = random.chance(0.4) ? home : random.pick(sites);
  const isDriving =
    kind.objectClass === 'VEHICLE' && oddity !== 'inactive' && oddity !== 'noPosition';
  const standing =
    oddity === 'inactive' ? random.between(12, 40) * DAY : random.between(0.1, 9) * HOUR;
  const number = String(101 + index);
  const unit: Unit = {
    objectId: String(1001 + index),
    index,
    kind,
    color: oddity === 'unknownColor' ? 'uk' : random.pick(COLORS),
    name: `${kind.label} ${home.town.name} ${number}`,
    number,
    licensePlate: `${home.town.plate} NK ${100 + index}`,
    oddity,
    home,
    site,
    journey: undefined,
    stoppedAt: now - standing,
    odometer: random.whole(2_000, 480_000) * 1000,
    pulledBy: undefined,
    driverId: '',
  };
  if (isDriving && random.chance(0.55)) {
    const journey = planJourney(site, nextSite(unit, sites, random), 0);
    const travelled = random.between(0.1, 0.8);
    unit.journey = { ...journey, startTime: now - travelled * durationOf(journey) };
    unit.stoppedAt = unit.journey.startTime;
  }
  return unit;
}

/** Picks the next destination: usually a random site, sometimes the home depot. */
export function nextSite(
  unit: Pick<Unit, 'site' | 'home'>,
  sites: readonly Site[],
  random: Random,
): Site {
  const choice = random.chance(0.35) ? unit.home : random.pick(sites);
  return choice === unit.site ? cycle(sites, sites.indexOf(choice) + 1) : choice;
}

function couple(units: readonly Unit[], random: Random): void {
  const pullers = units.filter(({ kind }) => kind.label === 'Lkw' || kind.label === 'Sattelzug');
  const trailers = units.filter(({ kind }) => kind.objectClass === 'TRAILER');
  for (const [index, trailer] of trailers.entries()) {
    if (random.chance(0.7)) trailer.pulledBy = pullers[index];
  }
}

function createDrivers(length: number, vehicles: readonly Unit[], random: Random): Driver[] {
  return Array.from({ length }, (_, index) => {
    const isCoDriver = index % 12 === 11;
    const seat = {
      index,
      unit: isCoDriver ? vehicles[index - 1] : random.chance(0.85) ? vehicles[index] : undefined,
      role: isCoDriver ? 'CO_DRIVER' : 'DRIVER',
    } as const;
    return {
      ...seat,
      driverId: String(401 + index),
      name: `${cycle(FIRST_NAMES, index)} ${cycle(LAST_NAMES, index + Math.floor(index / 29))}`,
      shift: createShift(seat),
    };
  });
}

export function createWorld({ fleet, seed, ...sizes }: WorldOptions): World {
  const now = Date.now();
  const randomFor = (subject: string) =>
    createRandom(
      [...subject].reduce((hash, letter) => Math.imul(hash, 31) + letter.charCodeAt(0), seed),
    );
  const sites = createSites(SITE_COUNT, randomFor('sites'));
  const random = randomFor('units');
  const units = Array.from({ length: fleet }, (_, index) => createUnit(index, now, sites, random));
  couple(units, randomFor('couplings'));
  const vehicles = units.filter(({ kind }) => kind.objectClass === 'VEHICLE');
  const drivers = createDrivers(sizes.drivers ?? vehicles.length, vehicles, randomFor('drivers'));
  for (const { unit, role, driverId } of drivers) {
    if (unit && role === 'DRIVER') unit.driverId = driverId;
  }
  const addresses = createSites(sizes.addresses ?? SITE_COUNT, randomFor('sites'));
  return { now, seed, sizes, sites, addresses, units, vehicles, drivers, randomFor };
}

/** Offsets each unit, so that no two park on the same spot. */
export const parkingSpot = ({ site, index }: Unit): Position =>
  move(site.position, index * 47, 8 + (index % 9) * 7);
