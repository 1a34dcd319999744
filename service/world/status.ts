import { iso, MINUTE } from '../core/clock.ts';
import type { Row } from '../core/collection.ts';
import { durationOf, locate, travelledAt } from './journey.ts';
import { addressText } from './region.ts';
import { parkingSpot, type Unit } from './world.ts';

/** The fields of an object record that change as it moves and stops. */
export function statusOf(unit: Unit, now: number): Row {
  const { site, journey, stoppedAt } = unit.pulledBy ?? unit;
  const odometer = (metres: number) => Math.round(unit.odometer + metres);
  if (!journey) {
    const reportTime = unit.oddity === 'inactive' ? stoppedAt : now - (now % (5 * MINUTE));
    const isParked = {
      ignitionOn: false,
      standStill: true,
      speed: 0,
      odometer: odometer(0),
      standstillMsgTime: iso(stoppedAt),
    };
    if (unit.oddity === 'noPosition') return isParked;
    return {
      ...isParked,
      lastGpsTime: iso(reportTime),
      position: parkingSpot({ ...unit, site }),
      positionAddressId: site.addressId,
      ...describe(unit, addressText(site), site.town.name),
    };
  }
  const travelled = travelledAt(journey, now);
  const { position, course, speed, description } = locate(journey, travelled);
  return {
    ignitionOn: true,
    standStill: false,
    speed,
    course,
    odometer: odometer(travelled),
    standstillMsgTime: iso(stoppedAt),
    lastGpsTime: iso(now),
    position,
    positionAddressId: '',
    ...describe(unit, description, journey.to.town.name),
    destination: addressText(journey.to),
    destinationPosition: journey.to.position,
    eta: iso(journey.startTime + durationOf(journey)),
  };
}

/** Most locations are sent as an address, some relative to a nearby place. */
const describe = (unit: Unit, address: string, place: string): Row =>
  unit.oddity === 'describedPlace'
    ? {
        positionDescription: { type: 'near', params: { place, distance: '3200', direction: 'ne' } },
      }
    : { locationDescription: { address } };
