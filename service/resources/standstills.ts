/*
 * Derives standstills from the gaps between consecutive drives of vehicles that have a history,
 * and can limit them to the members of object groups.
 */
import { accepted, equals, within } from '../core/query.ts';
import { defineResource } from '../core/resource.ts';
import { drivesOf, standstillRecord } from '../world/history.ts';
import { hasHistory } from '../world/schedule.ts';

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
    // A standstill does not carry its group, so the group is resolved through the membership
    // records. A group without members gives an empty list, not all standstills.
    if (!objectGroupId) return all;
    const memberships = [...store.records('objectGroupObjects').all()];
    const members = memberships.filter(equals('objectGroupId')(objectGroupId));
    const objectIds = new Set(members.map(({ objectId }) => objectId));
    return all.filter(({ objectId }) => objectIds.has(objectId));
  },
  records: ({ vehicles, now }) =>
    vehicles.filter(hasHistory).flatMap((unit) =>
      drivesOf(unit, now).flatMap((drive, index, drives) => {
        // The last drive has no successor and gives no standstill, so three drives give two.
        const next = drives[index + 1];
        return next ? [standstillRecord(unit, drive, next.startTime)] : [];
      }),
    ),
});
