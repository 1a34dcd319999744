/*
 * Builds the main record of each unit from its kind, its oddity and its status, and leaves later
 * changes to `simulateTraffic`. An oddity marks a special case such as a missing name, a weak
 * battery or stealth mode. Fields that do not apply are left out instead of being set to an empty
 * value. Motion detection reads the position from these records.
 */
import { DAY, iso } from '../core/clock.ts';
import type { Row } from '../core/collection.ts';
import { equals } from '../core/query.ts';
import { defineResource } from '../core/resource.ts';
import { statusOf } from '../world/status.ts';
import { simulateTraffic } from '../world/traffic.ts';
import type { Unit, World } from '../world/world.ts';

const LONG_NAME =
  'Schwertransport Norddeutsche Küstenlogistik, Begleitfahrzeug Überbreite (Nachtfahrt)';

/** Omits an empty name or number, as the real API does. */
function nameOf({ oddity, name, number, licensePlate }: Unit): Row {
  // An unlisted oddity, or none, falls through to the last line and keeps all three fields.
  if (oddity === 'onlyPlate') return { licensePlate };
  if (oddity === 'noName') return { number, licensePlate };
  return { number, licensePlate, name: oddity === 'longName' ? LONG_NAME : name };
}

function stealth({ oddity }: Unit, now: number): Row {
  if (oddity !== 'stealth') return { stealthMode: 'DEACTIVATED' };
  return { stealthMode: 'ACTIVATED', stealthModeMsgTime: iso(now - DAY) };
}

function objectOf(unit: Unit, world: World): Row {
  const { objectId, kind, color, oddity, index } = unit;
  const isVehicle = kind.objectClass === 'VEHICLE';
  const hasTires = kind.wheels.length > 0;
  // Regular levels run from 40 to 99. The level is reported for units that are not vehicles, and
  // for a vehicle only when its battery is weak.
  const battery = oddity === 'weakBattery' ? 6 : 40 + (index % 60);
  // The status is spread last, so its fields replace any of the same name set before it.
  return {
    objectId,
    objectClass: kind.objectClass,
    type: kind.type,
    color,
    ...nameOf(unit),
    ...(isVehicle ? { ...stealth(unit, world.now), fuelType: kind.fuel } : {}),
    logbookMode: oddity === 'private' ? 'PRIVATE' : 'BUSINESS',
    linkDeviceType: kind.device,
    ...(isVehicle && oddity !== 'weakBattery'
      ? {}
      : { telematicDeviceBatteryLevelPercentage: battery }),
    // The first three vehicles have uploaded photos.
    ...(isVehicle && index < 4 ? { imageId: index + 1 } : {}),
    controlFlags: [
      'viewObject',
      'viewTrack',
      ...(isVehicle ? ['sendMessage', 'sendOrder', 'deviceHeartbeatSupport'] : []),
      ...(hasTires ? ['viewTpmsData'] : []),
    ],
    ...statusOf(unit, world.now),
  };
}

export const objects = defineResource({
  name: 'objects',
  key: 'objectId',
  permissions: ['viewObject'],
  filters: { objectId: equals('objectId') },
  records: (world) => world.units.map((unit) => objectOf(unit, world)),
  simulate: simulateTraffic,
});
