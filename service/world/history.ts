import { DAY, HOUR, iso, MINUTE, SECOND } from '../core/clock.ts';
import type { Row } from '../core/collection.ts';
import { cycle } from '../core/random.ts';
import { durationOf, type Journey, locate, planJourney, travelledAt } from './journey.ts';
import { addressText } from './region.ts';
import { nextSite, type Site, type Unit, type World } from './world.ts';

/** A completed journey. */
export interface Trip extends Journey<Site> {
  tripId: string;
  endTime: number;
  endOdometer: number;
  tripMode: string;
}

const DAYS = 8;
/** Only this many vehicles get a history, to limit memory use with large fleets. */
const UNITS_WITH_HISTORY = 200;

// biome-ignore format: one per line would be too long
const MODES = [
  'BUSINESS', 'BUSINESS', 'PRIVATE', 'COMMUTE', 'BUSINESS', 'WAYTOWORK', 'BUSINESS', 'CORRECTION',
  'BUSINESS', 'UNKNOWN', 'BUSINESS',
];
const PURPOSES = ['Auslieferung', 'Abholung Leergut', 'Kundentermin', 'Ersatzteile abholen'];
const CONTACTS = ['Frau Brömse', 'Herr Petersen', 'Wareneingang'];

/** This vehicle drives all day, and yesterday it reported every four seconds. */
const COURIER = '1002';
const COURIER_STEP = 4 * SECOND;
const COURIER_POINTS = 15_000;

/** The courier's working hours, from 04:00 to 20:40 on the day of `time`. */
function courierShift(time: number): { start: number; end: number } {
  const start = new Date(time).setHours(4, 0, 0, 0);
  return { start, end: start + (COURIER_POINTS - 1) * COURIER_STEP };
}

/** The latest end, up to `endTime`, that keeps a drive within the courier's working hours. */
function fitIntoShift(endTime: number, duration: number): number {
  const { start, end } = courierShift(endTime);
  return endTime - duration < start ? courierShift(start - DAY).end : Math.min(endTime, end);
}

const modeOf = (unit: Unit, number: number): string =>
  unit.oddity === 'private' ? 'PRIVATE' : cycle(MODES, number);

/** Generates a vehicle's recent trips backwards from its current location, newest first. */
function pastOf(unit: Unit, { now, sites, randomFor }: World): Trip[] {
  const random = randomFor(`history ${unit.objectId}`);
  const trips: Trip[] = [];
  const isCourier = unit.objectId === COURIER;
  let to = unit.site;
  let endOdometer = unit.odometer;
  let endTime = unit.journey ? unit.stoppedAt - random.between(10, 50) * MINUTE : unit.stoppedAt;
  while (endTime > now - DAYS * DAY) {
    const from = nextSite({ site: to, home: unit.home }, sites, random);
    const journey = planJourney(from, to, 0);
    if (isCourier) endTime = fitIntoShift(endTime, durationOf(journey));
    const startTime = endTime - durationOf(journey);
    const tripId = `t${unit.objectId}-${trips.length + 1}`;
    const tripMode = modeOf(unit, trips.length);
    trips.push({ ...journey, tripId, tripMode, startTime, endTime, endOdometer });
    to = from;
    endOdometer -= journey.length;
    // Three or four trips, then an overnight stop.
    const hours = trips.length % 4 ? random.between(0.3, 2) : random.between(9, 13);
    endTime = startTime - (isCourier ? 5 * MINUTE : hours * HOUR);
  }
  return trips;
}

const histories = new WeakMap<World, ReadonlyMap<Unit, Trip[]>>();

/** The trips of each vehicle that has a history, newest first. */
export function historyOf(world: World): ReadonlyMap<Unit, Trip[]> {
  const known = histories.get(world);
  if (known) return known;
  const history = new Map(
    world.vehicles.slice(0, UNITS_WITH_HISTORY).map((unit) => [unit, pastOf(unit, world)]),
  );
  histories.set(world, history);
  return history;
}

/** Records a trip that has just ended. Does nothing for a vehicle without a history. */
export function rememberTrip(unit: Unit, journey: Journey<Site>, world: World): Trip | undefined {
  const past = historyOf(world).get(unit);
  if (!past) return undefined;
  const endTime = journey.startTime + durationOf(journey);
  const tripId = `t${unit.objectId}-${past.length + 1}`;
  const trip = {
    ...journey,
    tripId,
    tripMode: modeOf(unit, 0),
    endTime,
    endOdometer: unit.odometer,
  };
  past.unshift(trip);
  return trip;
}

export function tripRecord(unit: Unit, trip: Trip): Row {
  const { tripId, tripMode, from, to, length, startTime, endTime, endOdometer } = trip;
  const isBusiness = tripMode === 'BUSINESS';
  return {
    tripId,
    objectId: unit.objectId,
    driverId: unit.driverId,
    tripMode,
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
    purpose: isBusiness ? cycle(PURPOSES, to.house) : '',
    contact: isBusiness ? cycle(CONTACTS, to.house) : '',
    controlFlags: [],
  };
}

/** The stop between two trips. */
export function standstillRecord(unit: Unit, before: Trip, endTime: number): Row {
  const { to, tripMode, endTime: startTime } = before;
  return {
    standstillId: `s${before.tripId}`,
    objectId: unit.objectId,
    driverId: unit.driverId,
    startTime: iso(startTime),
    endTime: iso(endTime),
    duration: Math.round((endTime - startTime) / SECOND),
    position: to.position,
    positionAddressId: to.addressId,
    locationDescription: { address: addressText(to) },
    tripMode,
  };
}

const TRACK_STEP = 10 * SECOND;

type Drive = Journey & { endOdometer: number };

function pointOf(drive: Drive, time: number): Row {
  const travelled = travelledAt(drive, time);
  const { position, speed, course } = locate(drive, travelled);
  const odometer = Math.round(drive.endOdometer - drive.length + travelled);
  return {
    gpsTime: iso(time),
    receiveTime: iso(time + 2 * SECOND),
    position,
    speed,
    course,
    odometer,
  };
}

const timesBetween = (first: number, last: number, step: number): number[] =>
  Array.from(
    { length: Math.max(0, Math.floor((last - first) / step) + 1) },
    (_, index) => first + index * step,
  );

/** A vehicle's points between `start` and `end`, oldest first, including the drive in progress. */
export function trackOf(unit: Unit, start: number, end: number, world: World): Row[] {
  const { journey, odometer } = unit;
  const drives: Drive[] = [
    ...(historyOf(world).get(unit) ?? []).toReversed(),
    ...(journey ? [{ ...journey, endOdometer: odometer + journey.length }] : []),
  ];
  const sample = (from: number, to: number) =>
    drives.flatMap((drive) => {
      const last = Math.min(to, drive.startTime + durationOf(drive));
      const times = timesBetween(Math.max(from, drive.startTime), last, TRACK_STEP);
      return times.map((time) => pointOf(drive, time));
    });
  if (unit.objectId !== COURIER) return sample(start, end);

  const shift = courierShift(world.now - DAY);
  const dense = timesBetween(shift.start, shift.end, COURIER_STEP)
    .filter((time) => time >= start && time <= end)
    .flatMap((time) => {
      const drive = drives.findLast(({ startTime }) => startTime <= time);
      return drive ? [pointOf(drive, time)] : [];
    });
  return [
    ...sample(start, Math.min(end, shift.start - SECOND)),
    ...dense,
    ...sample(Math.max(start, shift.end + SECOND), end),
  ];
}
