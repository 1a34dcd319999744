import { iso, MINUTE } from '../core/clock.ts';
import { defineResource } from '../core/resource.ts';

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
    units.flatMap(({ objectId, index, kind, journey }) => {
      const drive = DRIVES[kind.fuel];
      if (!drive) return [];
      const batteryLevel = 5 + ((index * 29) % 96);
      const isCharging = !journey && batteryLevel < 95 && index % 2 === 0;
      return [
        {
          objectId,
          fuelType: drive.fuelType,
          batteryLevel,
          range: Math.round((drive.fullRange * batteryLevel) / 100),
          isCharging,
          ...(isCharging
            ? { estimatedTimeToCharge: iso(now + (100 - batteryLevel) * 2 * MINUTE) }
            : {}),
        },
      ];
    }),
});
