import { equals, within } from '../core/query.ts';
import { defineResource } from '../core/resource.ts';
import { historyOf, standstillRecord } from '../world/history.ts';

export const standstills = defineResource({
  name: 'standstills',
  key: 'standstillId',
  permissions: ['standstills'],
  filters: {
    objectId: equals('objectId'),
    addressId: equals('positionAddressId'),
    'endTime-interval': within('endTime'),
  },
  records: (world) =>
    [...historyOf(world)].flatMap(([unit, past]) =>
      past.flatMap((trip, index) => {
        const end = past[index - 1]?.startTime ?? unit.journey?.startTime;
        return end === undefined ? [] : [standstillRecord(unit, trip, end, world)];
      }),
    ),
});
