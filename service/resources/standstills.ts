import { accepted, equals, within } from '../core/query.ts';
import { defineResource } from '../core/resource.ts';
import { historyOf, standstillRecord } from '../world/history.ts';

export const standstills = defineResource({
  name: 'standstills',
  key: 'standstillId',
  permissions: ['standstills'],
  filters: {
    objectId: equals('objectId'),
    objectGroupId: accepted,
    addressId: equals('positionAddressId'),
    'endTime-interval': within('endTime'),
  },
  compute({ store, records, query: { objectGroupId } }) {
    const all = [...records.all()];
    if (!objectGroupId) return all;
    const memberships = [...store.records('objectGroupObjects').all()];
    const members = memberships.filter(equals('objectGroupId')(objectGroupId));
    const objectIds = new Set(members.map(({ objectId }) => objectId));
    return all.filter(({ objectId }) => objectIds.has(objectId));
  },
  records: (world) =>
    [...historyOf(world)].flatMap(([unit, past]) =>
      past.flatMap((trip, index) => {
        const end = past[index - 1]?.startTime ?? unit.journey?.startTime;
        return end === undefined ? [] : [standstillRecord(unit, trip, end)];
      }),
    ),
});
