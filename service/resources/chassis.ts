import { equals } from '../core/query.ts';
import { defineResource } from '../core/resource.ts';
import { recommendedPressure } from '../world/tires.ts';

export const chassis = defineResource({
  name: 'chassis',
  key: 'objectId',
  permissions: ['viewTpmsData', 'viewTireData'],
  filters: { objectId: equals('objectId') },
  records: ({ units }) =>
    units
      .filter(({ kind }) => kind.wheels.length > 0)
      .map(({ objectId, kind }) => ({
        objectId,
        objectClass: kind.objectClass,
        axles: kind.wheels.map((wheelCount, index) => ({
          axleNo: index + 1,
          type: kind.objectClass === 'TRAILER' ? 'TRAILER' : index ? 'DRIVE' : 'STEER',
          wheelCount,
          recommendedPressure: recommendedPressure(kind),
        })),
      })),
});
