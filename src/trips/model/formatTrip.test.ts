/*
 * Tests that the trip search matches what a row shows: places, times and durations, but no end for
 * the drive in progress.
 */
import { createTextTest } from '@/core/search';
import { createGetTripSearchText } from './formatTrip';
import { CURRENT_TRACE_RESOURCE_ID } from './trips';

test.each([
  ['main 12', ['t1']],
  ['DEPOT', ['t2']],
  ['45 s', ['t2']],
  ['09:41', ['t1']],
  // The row of the drive in progress shows no end.
  ['harbour', ['t1']],
])('searching for "%s" finds %j', (term, ids) => {
  // Shared by all three trips, yet "harbour" finds only t1: the current drive hides its end, and
  // t2 shows its address "Depot" instead.
  const endLocationDescription = { address: 'Harbour' };
  const trips = [
    { endLocationDescription, tripId: CURRENT_TRACE_RESOURCE_ID },
    {
      endLocationDescription,
      endTime: '2026-01-01T08:41:00Z',
      startLocationDescription: { address: 'Main St 12' },
      tripId: 't1',
    },
    { duration: 45, endAddressId: 'a1', endLocationDescription, tripId: 't2' },
  ];
  const addresses = { a1: { addressId: 'a1', name1: 'Depot' } };
  const getText = createGetTripSearchText(addresses);
  const found = trips.filter((trip) => createTextTest(term)(getText(trip)));
  expect(found.map(({ tripId }) => tripId)).toEqual(ids);
});
