/*
 * Adds technical details to units, such as fuel levels, engine hours and registration date.
 * `records` derives them from the unit's index, kind and odometer at the world's time, while
 * `present` adds the time of the last message anew for each reply.
 */
import { DAY, HOUR, iso, SECOND } from '../core/clock.ts';
import { defineResource } from '../core/resource.ts';
import { unitAt } from '../world/history.ts';
import { statusOf } from '../world/status.ts';

// A vehicle's age and its hours fit the distance that it has driven.
const METRES_PER_DAY = 180_000;
const METRES_PER_HOUR = 52_000;

export const objectDetails = defineResource({
  name: 'objectDetails',
  key: 'objectId',
  path: 'objects/:objectId/details',
  permissions: ['viewObject'],
  pick: ({ params }) => params.objectId,
  // Devices also report while parked, which changes no record.
  present(row, { store: { world } }) {
    const now = Date.now();
    const unit = world.units.find(({ objectId }) => objectId === row.objectId);
    // The current time stands in when the unit is not found or its status has no GPS time.
    const { lastGpsTime = iso(now) } = unit ? statusOf(unit, now) : {};
    return { ...row, lastReceivedMessageTime: lastGpsTime };
  },
  records: ({ units, now }) =>
    units.map((unit) => {
      // An odometer of 52,000,000 metres gives 1000 engine hours, stored as 3,600,000 seconds, and
      // a registration about 349 days ago: 60 plus 289 days of driving.
      const { objectId, index, kind, licensePlate } = unit;
      const { odometer } = unitAt(unit, now);
      // Spreads the fuel level over 0 to 100 percent without randomness: index 0 gives 64, and
      // index 1 gives 101 % 101 = 0.
      const share = (index * 37 + 64) % 101;
      return {
        objectId,
        linkDeviceType: kind.device,
        description: index % 3 ? '' : `Leasing bis 2029, Tankkarte zu ${licensePlate}`,
        vin: `WNK${String(70_000_000_000_000 + index * 7919)}`,
        registrationDate: iso(now - (60 + odometer / METRES_PER_DAY) * DAY),
        fuelType: kind.fuel,
        ...(kind.tank
          ? { fuelLevelPercentage: share, fuelLevel: Math.round((kind.tank * share) / 100) }
          : {}),
        ...(kind.fuel === 'DIESEL'
          ? { dieselExhaustFluidLevelPercentage: (index * 53 + 8) % 101 }
          : {}),
        engineTotalHours: Math.round(odometer / METRES_PER_HOUR) * (HOUR / SECOND),
      };
    }),
});
