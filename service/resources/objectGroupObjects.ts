/*
 * Derives group memberships from a unit's class, tank and index, with one record per pair of group
 * and unit. The standstills resource reads these records to filter by group.
 */
import { defineResource } from '../core/resource.ts';
import type { Unit } from '../world/world.ts';

/** Some vehicles are in two groups, and every sixth is in none. */
function groupsOf({ kind, index }: Unit): string[] {
  if (kind.objectClass === 'TRAILER') return ['g5'];
  if (kind.objectClass !== 'VEHICLE') return index % 2 ? ['g6'] : [];
  if (index % 6 === 5) return [];
  // Index 9 with a tank of 300 gets g1 and g3. Index 17 would also qualify for g3, but the check
  // above comes first and leaves it without a group.
  const first = kind.tank >= 300 ? 'g1' : 'g2';
  return index % 8 === 1 ? [first, 'g3'] : [first];
}

export const objectGroupObjects = defineResource({
  name: 'objectGroupObjects',
  key: 'objectGroupObjectId',
  permissions: ['viewObjectGroup'],
  records: ({ units }) =>
    units.flatMap((unit) =>
      groupsOf(unit).map((objectGroupId) => ({
        objectGroupObjectId: `${objectGroupId}-${unit.objectId}`,
        objectGroupId,
        objectId: unit.objectId,
      })),
    ),
});
