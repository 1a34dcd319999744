import { equals } from '../core/query.ts';
import { defineResource } from '../core/resource.ts';

export const chassis = defineResource({
  name: 'chassis',
  key: 'objectId',
  right: ['viewTpmsData', 'viewTireData'],
  filters: { objectId: equals('objectId') },
  records: ({ units }) =>
    units
      .filter(({ kind }) => kind.wheels.length > 0)
      .map(({ objectId, kind: { objectClass, wheels, tank } }) => ({
        objectId,
        objectClass,
        axles: wheels.map((wheelCount, index) => ({
          axleNo: index + 1,
          type: objectClass === 'TRAILER' ? 'TRAILER' : index ? 'DRIVE' : 'STEER',
          wheelCount,
          recommendedPressure: objectClass === 'TRAILER' || tank >= 300 ? 8.5 : 2.6,
        })),
      })),
});
