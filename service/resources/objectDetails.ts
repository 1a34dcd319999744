import { DAY, HOUR, iso, SECOND } from '../core/clock.ts';
import { defineResource } from '../core/resource.ts';
import { statusOf } from '../world/status.ts';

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
    const { lastGpsTime = iso(now) } = unit ? statusOf(unit, now) : {};
    return { ...row, lastReceivedMessageTime: lastGpsTime };
  },
  records: ({ units, now }) =>
    units.map(({ objectId, index, kind, licensePlate }) => {
      const share = (index * 37 + 64) % 101;
      return {
        objectId,
        linkDeviceType: kind.device,
        description: index % 3 ? '' : `Leasing bis 2029, Tankkarte zu ${licensePlate}`,
        vin: `WNK${String(70_000_000_000_000 + index * 7919)}`,
        registrationDate: iso(now - (200 + ((index * 31) % 4000)) * DAY),
        fuelType: kind.fuel,
        ...(kind.tank
          ? { fuelLevelPercentage: share, fuelLevel: Math.round((kind.tank * share) / 100) }
          : {}),
        ...(kind.fuel === 'DIESEL'
          ? { dieselExhaustFluidLevelPercentage: (index * 53 + 8) % 101 }
          : {}),
        engineTotalHours: ((900 + ((index * 211) % 20_000)) * HOUR) / SECOND,
      };
    }),
});
