import { DAY, HOUR, iso, MINUTE, SECOND } from '../core/clock.ts';
import type { Row } from '../core/collection.ts';
import { durationOf, type Journey, locate, planJourney, travelledAt } from './journey.ts';
import { addressText } from './region.ts';
import { nextSite, type Site, type Unit, type World } from './world.ts';

/** A completed journey. */
export interface Trip extends Journey<Site> {
  tripId: string;
  endTime: number;
  endOdometer: number;
}

const DAYS = 8;
/** Only this many vehicles get a history, to limit memory use with large fleets. */
const UNITS_WITH_HISTORY = 200;

/** Generates a vehicle's recent trips backwards from its current location, newest first. */
function pastOf(unit: Unit, { now, sites, randomFor }: World): Trip[] {
  const random = randomFor(`history ${unit.objectId}`);
  const trips: Trip[] = [];
  let to = unit.site;
  let endOdometer = unit.odometer;
  let endTime = unit.journey ? unit.stoppedAt - random.between(10, 50) * MINUTE : unit.stoppedAt;
  while (endTime > now - DAYS * DAY) {
    const from = nextSite({ site: to, home: unit.home }, sites, random);
    const journey = planJourney(from, to, 0);
    const startTime = endTime - durationOf(journey);
    const tripId = `t${unit.objectId}-${Math.round(endTime / MINUTE)}`;
    trips.push({ ...journey, tripId, startTime, endTime, endOdometer });
    to = from;
    endOdometer -= journey.length;
    // Three or four trips, then an overnight stop.
    endTime =
      startTime - (trips.length % 4 ? random.between(0.3, 2) : random.between(9, 13)) * HOUR;
  }
  return trips;
}

const histories = new WeakMap<World, ReadonlyMap<Unit, Trip[]>>();

/** The trips of each vehicle that has a history, newest first. */
export function historyOf(world: World): ReadonlyMap<Unit, Trip[]> {
  const known = histories.get(world);
  if (known) return known;
  const vehicles = world.units.filter(({ kind }) => kind.objectClass === 'VEHICLE');
  const history = new Map(
    vehicles.slice(0, UNITS_WITH_HISTORY).map((unit) => [unit, pastOf(unit, world)]),
  );
  histories.set(world, history);
  return history;
}

/** Records a trip that has just ended. Does nothing for a vehicle without a history. */
export function rememberTrip(unit: Unit, journey: Journey<Site>, world: World): Trip | undefined {
  const past = historyOf(world).get(unit);
  if (!past) return undefined;
  const endTime = journey.startTime + durationOf(journey);
  const tripId = `t${unit.objectId}-${Math.round(endTime / MINUTE)}`;
  const trip = { ...journey, tripId, endTime, endOdometer: unit.odometer };
  past.unshift(trip);
  return trip;
}

/** Marks the occasional trip as private. */
const modeOf = (unit: Unit, startTime: number): string =>
  unit.oddity === 'private' || Math.floor(startTime / MINUTE) % 7 === 0 ? 'PRIVATE' : 'BUSINESS';

const driverIdOf = (unit: Unit, { drivers }: World): string =>
  drivers.find((driver) => driver.unit === unit)?.driverId ?? '';

export function tripRecord(unit: Unit, trip: Trip, world: World): Row {
  const { tripId, from, to, length, startTime, endTime, endOdometer } = trip;
  return {
    tripId,
    objectId: unit.objectId,
    driverId: driverIdOf(unit, world),
    tripMode: modeOf(unit, startTime),
    startTime: iso(startTime),
    endTime: iso(endTime),
    duration: Math.round((endTime - startTime) / SECOND),
    distance: Math.round(length),
    startPosition: from.position,
    endPosition: to.position,
    startAddressId: from.addressId,
    endAddressId: to.addressId,
    startLocationDescription: { address: addressText(from) },
    endLocationDescription: { address: addressText(to) },
    startOdometer: Math.round(endOdometer - length),
    endOdometer: Math.round(endOdometer),
    fuelType: unit.kind.fuel,
    licensePlateNo: unit.licensePlate,
    purpose: '',
    contact: '',
    controlFlags: [],
  };
}

/** The stop between two trips. */
export function standstillRecord(unit: Unit, before: Trip, endTime: number, world: World): Row {
  const { to, endTime: startTime } = before;
  return {
    standstillId: `s${before.tripId}`,
    objectId: unit.objectId,
    driverId: driverIdOf(unit, world),
    startTime: iso(startTime),
    endTime: iso(endTime),
    duration: Math.round((endTime - startTime) / SECOND),
    position: to.position,
    positionAddressId: to.addressId,
    locationDescription: { address: addressText(to) },
    tripMode: 'BUSINESS',
  };
}

const TRACK_STEP = 10 * SECOND;

/** Samples a journey every ten seconds between `start` and `end`. */
export function trackOf(journey: Journey, start: number, end: number): Row[] {
  const first = Math.max(start, journey.startTime);
  const last = Math.min(end, journey.startTime + durationOf(journey));
  const count = Math.max(0, Math.floor((last - first) / TRACK_STEP) + 1);
  return Array.from({ length: count }, (_, index) => {
    const time = first + index * TRACK_STEP;
    const { position, speed, course } = locate(journey, travelledAt(journey, time));
    return { gpsTime: iso(time), receiveTime: iso(time + 2 * SECOND), position, speed, course };
  });
}
