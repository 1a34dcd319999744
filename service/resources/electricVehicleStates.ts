/*
 * Reports the battery level, range and charging state of units that can be charged. A unit whose
 * fuel has no entry in `DRIVES` yields no record.
 */
import { iso } from '../core/clock.ts';
import { defineResource } from '../core/resource.ts';
import { batteryLevelOf, chargingOf } from '../world/status.ts';

/**
 * The keys have to match the values of `kind.fuel`, since the lookup in `records` decides which
 * units appear.
 */
const DRIVES: Readonly<Record<string, { fuelType: string; fullRange: number }>> = {
  ELECTRIC: { fuelType: 'ELECTRIC', fullRange: 410_000 },
  HYBRID_PETROL: { fuelType: 'PHEV', fullRange: 56_000 },
};

export const electricVehicleStates = defineResource({
  name: 'electricVehicleStates',
  key: 'objectId',
  permissions: ['viewObject'],
  stamp: (time) => ({ lastModified: iso(time) }),
  records: ({ units, now }) =>
    units.flatMap((unit) => {
      const drive = DRIVES[unit.kind.fuel];
      if (!drive) return [];
      const batteryLevel = batteryLevelOf(unit);
      // The range shrinks in proportion to the battery level: a hybrid at 50 percent gets 56,000 *
      // 50 / 100 = 28,000.
      return {
        objectId: unit.objectId,
        fuelType: drive.fuelType,
        batteryLevel,
        range: Math.round((drive.fullRange * batteryLevel) / 100),
        ...chargingOf(unit, now),
      };
    }),
});
