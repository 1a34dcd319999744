/*
 * Lists a coupling for each unit pulled by another, with the time and place at which the puller's
 * first drive began.
 */
import { iso } from '../core/clock.ts';
import { defineResource } from '../core/resource.ts';

export const activeCouplings = defineResource({
  name: 'activeCouplings',
  key: 'couplingId',
  permissions: ['viewObject', 'assets'],
  records: (world) =>
    world.units.flatMap(({ objectId, pulledBy }) => {
      // A unit without a puller, or whose puller has no drives, yields no coupling.
      const first = pulledBy?.drives[0];
      if (!first) return [];
      return {
        couplingId: `c${objectId}`,
        assetObjectId: objectId,
        vehicleObjectId: pulledBy.objectId,
        couplingTime: iso(first.startTime),
        couplingPosition: first.from.position,
      };
    }),
});
