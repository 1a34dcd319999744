import { formatDateTime, formatTime } from '@/intl/model/formatDates';
import { formatTripDuration, formatTripStartTime, searchTrips } from './formatTrip';
import { CURRENT_TRACE_RESOURCE_ID } from './trips';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 5, 1, 12) }));

test.each([
  [{ duration: 45 }, '45 s'],
  [{ duration: 3725 }, '1 h 2 min'],
  [{ startTime: '2026-03-05T10:00:00Z', endTime: '2026-03-05T10:00:30Z' }, '30 s'],
  // The clocks go forward in between.
  [{ startTime: '2026-03-29T01:30:00', endTime: '2026-03-29T03:30:00' }, '1 h'],
  [{ startTime: '2026-03-05T10:00:00Z', endTime: '2026-03-05T10:00:00Z' }, '—'],
  [{}, '—'],
])('the duration of %j is %s', (trip, text) => {
  expect(formatTripDuration(trip)).toBe(text);
});

test('the start has a date only if the trip crosses local midnight', () => {
  const startTime = '2026-03-05T22:30:00Z';
  const format = (endTime: string) => formatTripStartTime({ endTime, startTime });
  expect(format('2026-03-05T22:59:00Z')).toBe(formatTime(startTime));
  expect(format('2026-03-05T23:20:00Z')).toBe(formatDateTime(startTime));
});

test.each([
  ['main 12', ['t1']],
  ['DEPOT', ['t2']],
  ['45 s', ['t2']],
  // The row of the drive in progress shows no end.
  ['harbour', ['t1']],
])('searching for "%s" finds %j', (term, ids) => {
  const endLocationDescription = { address: 'Harbour' };
  const trips = [
    { endLocationDescription, tripId: CURRENT_TRACE_RESOURCE_ID },
    { endLocationDescription, startLocationDescription: { address: 'Main St 12' }, tripId: 't1' },
    { duration: 45, endAddressId: 'a1', endLocationDescription, tripId: 't2' },
  ];
  const addresses = { a1: { addressId: 'a1', name1: 'Depot' } };
  expect(searchTrips(trips, term, addresses).map(({ tripId }) => tripId)).toEqual(ids);
});
