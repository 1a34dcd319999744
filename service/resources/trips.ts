import { equals, within } from '../core/query.ts';
import { defineResource } from '../core/resource.ts';
import { historyOf, tripRecord } from '../world/history.ts';

export const trips = defineResource({
  name: 'trips',
  key: 'tripId',
  permissions: ['trips', 'viewTripRelatedData'],
  filters: {
    objectId: equals('objectId'),
    'endTime-interval': within('endTime'),
    tripMode: equals('tripMode'),
  },
  records: (world) =>
    [...historyOf(world)].flatMap(([unit, past]) => past.map((trip) => tripRecord(unit, trip))),
});
