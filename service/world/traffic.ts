import { MINUTE } from '../core/clock.ts';
import type { Store } from '../core/store.ts';
import { crossingsOn } from './areas.ts';
import { distance } from './geometry.ts';
import { standstillRecord, tripRecord } from './history.ts';
import type { Stop } from './region.ts';
import { areaEvent, raiseEvent } from './reports.ts';
import { addDrive, hasHistory, planNextDrive } from './schedule.ts';
import { shiftOf } from './shifts.ts';
import { availabilityOf, chargingOf, statusOf } from './status.ts';
import type { Drive, Driver, Unit } from './world.ts';

/** Only this many drivers change over time, to keep live updates small with large fleets. */
const SIMULATED_DRIVERS = 100;

/** A patch keeps the fields it omits, so an arrival has to clear these. */
const NO_DESTINATION = { destination: null, destinationPosition: null, eta: null };

/** Sends the positions of a vehicle and its trailer. */
export function reportPosition({ records, timeline }: Store, unit: Unit): void {
  for (const it of unit.trailer ? [unit, unit.trailer] : [unit]) {
    records('objects').patch(it.objectId, { ...NO_DESTINATION, ...statusOf(it, timeline.now()) });
  }
}

function reportDriver({ records, timeline }: Store, driver: Driver): void {
  if (!driver.unit) return;
  const { workState, remainingTimes } = shiftOf(driver, driver.unit, timeline.now());
  records('drivers').patch(driver.driverId, { workState });
  records('dtsRemainingDrivingTimes').patch(driver.driverId, remainingTimes);
}

const simulatedDrivers = ({ world }: Store): Driver[] => world.drivers.slice(0, SIMULATED_DRIVERS);

/** Updates whatever shows whether the vehicle drives. */
function reportChange(store: Store, unit: Unit): void {
  const { records, timeline } = store;
  const now = timeline.now();
  reportPosition(store, unit);
  records('objectAvailabilities').patch(unit.objectId, {
    availabilityStatus: availabilityOf(unit, now),
  });
  records('electricVehicleStates').patch(unit.objectId, chargingOf(unit, now));
  for (const driver of simulatedDrivers(store)) {
    if (driver.unit === unit) reportDriver(store, driver);
  }
}

function schedule(store: Store, unit: Unit, drive: Drive): void {
  store.timeline.at(drive.startTime, () => {
    // An order may have replaced it.
    if (unit.drives.includes(drive)) setOff(store, unit, drive);
  });
}

function setOff(store: Store, unit: Unit, drive: Drive): void {
  reportChange(store, unit);
  const before = unit.drives[unit.drives.indexOf(drive) - 1];
  if (before && hasHistory(unit)) {
    store.records('standstills').put(standstillRecord(unit, before, drive.startTime));
  }
  continueDrive(store, unit, drive);
}

/** Schedules the rest of a drive that is under way. */
function continueDrive(store: Store, unit: Unit, drive: Drive): void {
  const { timeline, world } = store;
  timeline.at(drive.endTime, () => arrive(store, unit, drive));
  if (!hasHistory(unit)) return;
  for (const crossing of crossingsOn(unit, drive)) {
    if (crossing.time < world.now) continue;
    timeline.at(crossing.time, () =>
      raiseEvent(store, areaEvent({ ...crossing, time: timeline.now() })),
    );
  }
}

function arrive(store: Store, unit: Unit, drive: Drive): void {
  const { records, world } = store;
  if (hasHistory(unit)) records('trips').put(tripRecord(unit, drive));
  else unit.drives.splice(0, unit.drives.indexOf(drive));
  const next = unit.drives.at(-1) === drive && planNextDrive(unit, world.sites);
  if (next) schedule(store, unit, next);
  reportChange(store, unit);
}

/** The least time between two orders. */
const SERVICE_TIME = 5 * MINUTE;

/** Makes the place the vehicle's next destination, before any break or rest, unless it already is. */
export function driveTo(store: Store, unit: Unit, to: Stop): Drive {
  const now = store.timeline.now();
  const planned = unit.drives.at(-1);
  if (planned && planned.startTime > now && !planned.orderId) unit.drives.pop();
  const current = unit.drives.find(
    (drive) => drive.endTime > now && distance(drive.to.position, to.position) < 1,
  );
  if (current) return current;
  const lastEnd = unit.drives.at(-1)?.endTime ?? now;
  const drive = addDrive(unit, to, Math.max(now + MINUTE / 2, lastEnd + SERVICE_TIME));
  schedule(store, unit, drive);
  return drive;
}

/** Lets the vehicles drive and their drivers work. */
export function simulateTraffic(store: Store): void {
  const { timeline, world } = store;
  for (const unit of world.vehicles) {
    const drive = unit.drives.at(-1);
    if (!drive || drive.endTime <= world.now) continue;
    if (drive.startTime > world.now) schedule(store, unit, drive);
    else continueDrive(store, unit, drive);
  }
  timeline.every(MINUTE, () => {
    for (const driver of simulatedDrivers(store)) reportDriver(store, driver);
  });
}
