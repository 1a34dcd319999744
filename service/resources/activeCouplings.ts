import { iso } from '../core/clock.ts';
import { defineResource } from '../core/resource.ts';

export const activeCouplings = defineResource({
  name: 'activeCouplings',
  key: 'couplingId',
  permissions: ['viewObject', 'assets'],
  records: (world) =>
    world.units.flatMap(({ objectId, pulledBy }) =>
      pulledBy
        ? [
            {
              couplingId: `c${objectId}`,
              assetObjectId: objectId,
              vehicleObjectId: pulledBy.objectId,
              couplingTime: iso(pulledBy.stoppedAt),
              couplingPosition: pulledBy.site.position,
            },
          ]
        : [],
    ),
});
