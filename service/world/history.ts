/*
 * Answers what a unit was doing at a given time and turns its drives into the rows for trips,
 * standstills and tracks. Everything is computed from `unit.drives`, which must be sorted by start
 * time because the searches take the last drive that had begun. A drive's `mileage` is the
 * distance covered before it, so an odometer reading is the unit's own base plus `mileage` plus
 * the metres driven since the start.
 */
import { iso, SECOND, startOfDay } from '../core/clock.ts';
import type { Row } from '../core/collection.ts';
import { cycle } from '../core/random.ts';
import { locate, travelledAt } from './journey.ts';
import { addressText } from './region.ts';
import type { Drive, Unit, World } from './world.ts';

/** The drives that had begun by `time`, oldest first. */
export const drivesOf = ({ drives }: Unit, time: number): Drive[] =>
  drives.filter(({ startTime }) => startTime <= time);

/** The unit as it was at `time`. An asset is wherever its towing vehicle takes it. */
export function unitAt(unit: Unit, time: number) {
  // A towed asset borrows the drives of its puller but keeps its own home and its own odometer
  // base.
  const { drives } = unit.pulledBy ?? unit;
  const last = drives.findLast(({ startTime }) => startTime <= time);
  // The end is exclusive. For a drive from 08:00 to 09:00, the unit is under way at 08:59, and at
  // 09:00 it stands at the destination since 09:00.
  const drive = last && time < last.endTime ? last : undefined;
  return {
    /** The drive under way. */
    drive,
    /** Where it stands, or where that drive began. */
    site: drive?.from ?? last?.to ?? unit.home,
    /** When it set off or stopped. */
    since: drive?.startTime ?? last?.endTime ?? time,
    odometer: unit.odometer + (last ? last.mileage + travelledAt(last, time) : 0),
  };
}

// biome-ignore format: one per line would be too long
const MODES = [
  'BUSINESS', 'BUSINESS', 'PRIVATE', 'COMMUTE', 'BUSINESS', 'WAYTOWORK', 'BUSINESS', 'CORRECTION',
  'BUSINESS', 'UNKNOWN', 'BUSINESS',
];
const PURPOSES = ['Auslieferung', 'Abholung Leergut', 'Kundentermin', 'Ersatzteile abholen'];
const CONTACTS = ['Frau Brömse', 'Herr Petersen', 'Wareneingang'];

/**
 * Unique across the fleet, as the drive's number is combined with the unit's id: drive 3 of unit
 * 1001 is `t1001-3`. The standstill after it puts an `s` in front.
 */
const tripIdOf = ({ objectId }: Unit, { number }: Drive): string => `t${objectId}-${number}`;

/**
 * Depends only on the unit and the drive's number, so a trip and the standstill after it have the
 * same mode.
 */
const modeOf = ({ oddity }: Unit, { number }: Drive): string =>
  oddity === 'private' ? 'PRIVATE' : cycle(MODES, number);

/**
 * Purpose and contact follow from the destination's house number, so a trip reads the same each
 * time it is requested. House 5 gives `Abholung Leergut` and `Wareneingang`.
 */
export function tripRecord(unit: Unit, drive: Drive): Row {
  const { from, to, length, startTime, endTime, mileage } = drive;
  const tripMode = modeOf(unit, drive);
  const isBusiness = tripMode === 'BUSINESS';
  return {
    tripId: tripIdOf(unit, drive),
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
    startOdometer: Math.round(unit.odometer + mileage),
    endOdometer: Math.round(unit.odometer + mileage + length),
    fuelType: unit.kind.fuel,
    licensePlateNo: unit.licensePlate,
    purpose: isBusiness ? cycle(PURPOSES, to.house) : '',
    contact: isBusiness ? cycle(CONTACTS, to.house) : '',
    controlFlags: [],
  };
}

/** The stop between a drive and the next one. */
export function standstillRecord(unit: Unit, drive: Drive, end: number): Row {
  const { to, endTime } = drive;
  return {
    standstillId: `s${tripIdOf(unit, drive)}`,
    objectId: unit.objectId,
    driverId: unit.driverId,
    startTime: iso(endTime),
    endTime: iso(end),
    duration: Math.round((end - endTime) / SECOND),
    position: to.position,
    positionAddressId: to.addressId,
    locationDescription: { address: addressText(to) },
    tripMode: modeOf(unit, drive),
  };
}

const TRACK_STEP = 10 * SECOND;

/** Yesterday, this vehicle reported every four seconds from 04:00 to 20:40, even while it stood. */
const COURIER = '1002';
const COURIER_STEP = 4 * SECOND;
/**
 * 15,000 points at four seconds cover 60,000 seconds, which is 16 hours and 40 minutes.
 */
const COURIER_POINTS = 15_000;

/**
 * A `time` after the end of the drive is allowed: `travelledAt` stops at the full length, so the
 * point stays at the destination.
 */
function pointOf(unit: Unit, drive: Drive, time: number): Row {
  const travelled = travelledAt(drive, time);
  const { position, speed, course } = locate(drive, travelled);
  return {
    gpsTime: iso(time),
    receiveTime: iso(time + 2 * SECOND),
    position,
    speed,
    course,
    odometer: Math.round(unit.odometer + drive.mileage + travelled),
  };
}

/**
 * Includes `first`, and `last` if a step falls on it: 0 to 25 with a step of 10 gives 0, 10 and
 * 20. If `last` is before `first`, the list is empty, which `sample` relies on for drives outside
 * its range.
 */
const timesBetween = (first: number, last: number, step: number): number[] =>
  Array.from(
    { length: Math.max(0, Math.floor((last - first) / step) + 1) },
    (_, index) => first + index * step,
  );

/** A vehicle's points between `start` and `end`, oldest first, including the drive under way. */
export function trackOf(unit: Unit, start: number, end: number, world: World): Row[] {
  const drives = drivesOf(unit, end);
  const sample = (from: number, to: number) =>
    drives.flatMap((drive) =>
      timesBetween(Math.max(from, drive.startTime), Math.min(to, drive.endTime), TRACK_STEP).map(
        (time) => pointOf(unit, drive, time),
      ),
    );
  if (unit.objectId !== COURIER) return sample(start, end);

  const first = new Date(startOfDay(world.now, -1)).setHours(4);
  const last = first + (COURIER_POINTS - 1) * COURIER_STEP;
  const dense = timesBetween(first, last, COURIER_STEP)
    .filter((time) => time >= start && time <= end)
    .flatMap((time) => {
      // Unlike `sample`, this also takes drives that have ended, which yields the points while the
      // vehicle stood. Before its first drive there are none.
      const drive = drives.findLast(({ startTime }) => startTime <= time);
      return drive ? [pointOf(unit, drive, time)] : [];
    });
  // The three ranges are a second apart, so no point occurs twice, and they stay in order of time.
  // A range outside `start` to `end` comes out empty.
  return [
    ...sample(start, Math.min(end, first - SECOND)),
    ...dense,
    ...sample(Math.max(start, last + SECOND), end),
  ];
}
