/*
 * Works out what a unit's record shows at a given moment from its drives, and stores nothing.
 * unitAt tells whether the unit is on a drive or at a site, and statusOf turns that into either
 * moving or parked fields. The other functions derive availability and charging from the same
 * drives and from the unit's index, so the same unit and time give matching answers.
 */
import { iso, MINUTE } from '../core/clock.ts';
import type { Row } from '../core/collection.ts';
import { cycle } from '../core/random.ts';
import { findAddress } from '../maps/search.ts';
import { bearing, distance, move, type Position } from './geometry.ts';
import { unitAt } from './history.ts';
import { locate, travelledAt } from './journey.ts';
import { addressText, type Town } from './region.ts';
import type { Unit } from './world.ts';

/** The fields of an object record that change as it moves and stops. */
export function statusOf(unit: Unit, now: number): Row {
  const { drive, site, since, odometer } = unitAt(unit, now);
  const common = {
    standstillMsgTime: iso(since),
    // Machines have none.
    ...(unit.kind.objectClass === 'VEHICLE' || unit.kind.objectClass === 'TRAILER'
      ? { odometer: Math.round(odometer) }
      : {}),
  };
  if (drive) {
    // The route's own description comes first, and the address search is only used where that is
    // empty.
    const { position, course, speed, description } = locate(drive, travelledAt(drive, now));
    const address =
      description ||
      findAddress(position, 'de-DE')[0]?.freeformAddress ||
      // At sea.
      `${position.latitude}, ${position.longitude}`;
    return {
      ...common,
      ignitionOn: true,
      standStill: false,
      speed,
      course,
      lastGpsTime: iso(now),
      position,
      positionAddressId: '',
      ...describe(unit, position, address, drive.to.town),
      destination: addressText(drive.to),
      destinationPosition: drive.to.position,
      eta: iso(drive.endTime),
    };
  }
  const isParked = { ...common, ignitionOn: false, standStill: true, speed: 0 };
  // Leaves out every position field, which openEvent relies on to recognise such a unit.
  if (unit.oddity === 'noPosition') return isParked;
  // No two units park on the same spot.
  const position = move(site.position, unit.index * 47, 8 + (unit.index % 9) * 7);
  // A parked unit reports every five minutes: at 10:07:30 the last report is from 10:05. An
  // inactive one has been silent since it stopped.
  return {
    ...isParked,
    lastGpsTime: iso(unit.oddity === 'inactive' ? since : now - (now % (5 * MINUTE))),
    position,
    positionAddressId: site.addressId,
    ...describe(unit, position, addressText(site), site.town),
  };
}

/**
 * Clockwise in steps of 45 degrees, as describe needs them. A bearing of 350 rounds to step 8,
 * which wraps around to "n".
 */
const DIRECTIONS = ['n', 'ne', 'e', 'se', 's', 'sw', 'w', 'nw'];

/** Most locations are sent as an address, some relative to a town. */
function describe({ oddity }: Unit, position: Position, address: string, town: Town): Row {
  if (oddity !== 'describedPlace') return { locationDescription: { address } };
  const params = {
    place: town.name,
    distance: String(Math.round(distance(town.position, position))),
    direction: cycle(DIRECTIONS, Math.round(bearing(town.position, position) / 45)),
  };
  // A row has either this field or locationDescription, not both.
  return { positionDescription: { type: 'near', params } };
}

export const availabilityOf = (unit: Unit, now: number): string =>
  unitAt(unit, now).drive ? 'BUSY' : unit.index % 4 === 1 ? 'NOT_AVAILABLE' : 'AVAILABLE';

/** In percent. */
export const batteryLevelOf = ({ index }: Unit): number => 5 + ((index * 29) % 96);

/** An electric vehicle charges until it leaves. */
export function chargingOf(unit: Unit, now: number): Row {
  // Drives are appended in order of time, so the first one that starts later is the next.
  const next = unit.drives.find(({ startTime }) => startTime > now);
  // The level depends on the index alone and does not rise while charging. Unit index 2 has 63
  // percent and can charge, while index 66 has 95 and does not.
  const isCharging =
    !unitAt(unit, now).drive &&
    next !== undefined &&
    batteryLevelOf(unit) < 95 &&
    unit.index % 2 === 0;
  // The check for `next` is part of isCharging, so the start time can be read without another one.
  return { isCharging, estimatedTimeToCharge: isCharging ? iso(next.startTime) : null };
}
