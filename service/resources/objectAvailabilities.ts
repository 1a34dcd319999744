/*
 * Lists the availability of vehicles as `availabilityOf` gives it for the world's time. Vehicles
 * whose index leaves a remainder of 3 when divided by 5 have no record at all, rather than an
 * empty status.
 */
import { equals } from '../core/query.ts';
import { defineResource } from '../core/resource.ts';
import { availabilityOf } from '../world/status.ts';

export const objectAvailabilities = defineResource({
  name: 'objectAvailabilities',
  key: 'objectId',
  permissions: ['viewObject'],
  filters: { objectId: equals('objectId') },
  // Some vehicles never report their availability.
  records: ({ vehicles, now }) =>
    vehicles
      .filter(({ index }) => index % 5 !== 3)
      .map((unit) => ({
        objectId: unit.objectId,
        availabilityStatus: availabilityOf(unit, now),
      })),
});
