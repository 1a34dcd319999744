/*
 * Lists the completed drives of all vehicles that have a history, converted to trip records.
 */
import { equals, within } from '../core/query.ts';
import { defineResource } from '../core/resource.ts';
import { drivesOf, tripRecord } from '../world/history.ts';
import { hasHistory } from '../world/schedule.ts';

export const trips = defineResource({
  name: 'trips',
  key: 'tripId',
  permissions: ['trips', 'viewTripRelatedData'],
  filters: {
    objectId: equals('objectId'),
    'endTime-interval': within('endTime'),
    tripMode: equals('tripMode'),
  },
  // A drive still under way ends after now and is left out until the records are generated again.
  records: ({ vehicles, now }) =>
    vehicles.filter(hasHistory).flatMap((unit) =>
      drivesOf(unit, now)
        .filter(({ endTime }) => endTime <= now)
        .map((drive) => tripRecord(unit, drive)),
    ),
});
