import { DAY, HOUR, iso, MINUTE, SECOND } from '../core/clock.ts';
import { defineResource } from '../core/resource.ts';

export const objectDetails = defineResource({
  name: 'objectDetails',
  key: 'objectId',
  path: 'objects/:objectId/details',
  permissions: ['viewObject'],
  pick: ({ params }) => params.objectId,
  records: ({ units, now }) =>
    units.map(({ objectId, index, kind, licensePlate }) => {
      const share = (index * 37 + 64) % 101;
      return {
        objectId,
        linkDeviceType: kind.device,
        description: index % 3 ? '' : `Leasing bis 2029, Tankkarte zu ${licensePlate}`,
        vin: `WNK${String(70_000_000_000_000 + index * 7919)}`,
        registrationDate: iso(now - (200 + index * 31) * DAY),
        fuelType: kind.fuel,
        ...(kind.tank
          ? { fuelLevelPercentage: share, fuelLevel: Math.round((kind.tank * share) / 100) }
          : {}),
        ...(kind.fuel === 'DIESEL'
          ? { dieselExhaustFluidLevelPercentage: (index * 53 + 8) % 101 }
          : {}),
        engineTotalHours: ((900 + index * 211) * HOUR) / SECOND,
        lastReceivedMessageTime: iso(now - (index % 50) * MINUTE),
      };
    }),
});
