import type { Random } from '../core/random.ts';
import type { Journey } from './journey.ts';
import type { Kind, SiteGroup } from './names.ts';
import type { Place, Stop } from './region.ts';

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
export type Oddity =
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

/** A vehicle's journey: past, under way or planned. */
export interface Drive extends Journey<Stop> {
  /** Counts the vehicle's drives. */
  number: number;
  /** The metres driven before it, since the first of them. */
  mileage: number;
  /** The order that it serves. */
  orderId?: string;
}

/** What part of the legal limits a driver uses up in a day, and how long their stops take. */
export type Habits = Record<'drivenToday' | 'onDuty' | 'sinceBreak' | 'stops', number>;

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
