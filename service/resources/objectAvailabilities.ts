import { equals } from '../core/query.ts';
import { defineResource } from '../core/resource.ts';

export const objectAvailabilities = defineResource({
  name: 'objectAvailabilities',
  key: 'objectId',
  permissions: ['viewObject'],
  filters: { objectId: equals('objectId') },
  // Some vehicles never report their availability.
  records: ({ units }) =>
    units
      .filter(({ kind, index }) => kind.objectClass === 'VEHICLE' && index % 5 !== 3)
      .map(({ objectId, index, journey }) => ({
        objectId,
        availabilityStatus: journey ? 'BUSY' : index % 4 === 1 ? 'NOT_AVAILABLE' : 'AVAILABLE',
      })),
});
