/*
 * Describes the axles of each unit, with their wheel counts and recommended tyre pressure.
 */
import { equals } from '../core/query.ts';
import { defineResource } from '../core/resource.ts';
import { axlesOf, recommendedPressure } from '../world/tires.ts';

export const chassis = defineResource({
  name: 'chassis',
  key: 'objectId',
  permissions: ['viewTpmsData', 'viewTireData'],
  filters: { objectId: equals('objectId') },
  // Kinds without wheels are left out. All axles of a trailer are `TRAILER`; on other units the
  // first is `STEER` and the rest are `DRIVE`.
  records: ({ units }) =>
    units
      .filter(({ kind }) => kind.wheels.length > 0)
      .map((unit) => ({
        objectId: unit.objectId,
        objectClass: unit.kind.objectClass,
        axles: axlesOf(unit).map((wheelCount, index) => ({
          axleNo: index + 1,
          type: unit.kind.objectClass === 'TRAILER' ? 'TRAILER' : index ? 'DRIVE' : 'STEER',
          wheelCount,
          recommendedPressure: recommendedPressure(unit.kind),
        })),
      })),
});
