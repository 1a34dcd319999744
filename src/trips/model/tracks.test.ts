/*
 * Tests the lines drawn for tracks and trips, and the request for a trip's track. Thinning is
 * tested through getLine, with straight lines along the equator in which single points are moved.
 */
import type { TrackRecord } from '@/vocabulary/tracks';
import { getLine, getTracksRequest, getTripLine } from './tracks';

const at = (latitude: number, longitude: number) => ({ latitude, longitude });
const toPoint = (position: TrackRecord['position']) => ({ gpsTime: '', position, receiveTime: '' });

/**
 * Runs from longitude 0 to exactly 1, hence the division by length - 1.
 */
const straight = (length: number) => Array.from({ length }, (_, i) => at(0, i / (length - 1)));

test('a line leaves out invalid points, and is thinned only above 10,000', () => {
  const invalid = [null, { position: null }, toPoint(at(91, 0)), toPoint(at(0, Number.NaN))];
  // 10,004 entries stay unthinned because only the 10,000 valid ones count towards the limit.
  expect(getLine([...invalid, ...straight(10_000).map(toPoint)])).toEqual(straight(10_000));
  expect(getLine([...straight(10_001).map(toPoint), ...invalid])).toEqual([at(0, 0), at(0, 1)]);
});

// The tolerance is 0.01 degrees, and only a greater distance is kept. Points past either end are
// measured to that end, not to the extended line: longitude 1.5 is 0.5 away.
test.each([
  ['at the tolerance', at(0.01, 0.5), false],
  ['beyond the tolerance', at(0.0101, 0.5), true],
  ['in line, but past the end', at(0, 1.5), true],
  ['in line, but before the start', at(0, -0.5), true],
])('thinning a detour %s', (_, detour, isKept) => {
  const positions = straight(10_001);
  // The middle of the line, at longitude 0.5.
  positions[5000] = detour;
  const line = getLine(positions.map(toPoint));
  expect(line.includes(detour)).toBe(isKept);
  // Filtering the input by the result proves that the order is kept.
  expect(line).toEqual(positions.filter((position) => line.includes(position)));
});

test("a trip's line runs between its own ends, but needs a track", () => {
  const trip = { endPosition: at(3, 3), startPosition: at(1, 1) };
  const track = [toPoint(at(2, 2))];
  expect(getTripLine(trip, track)).toEqual([at(1, 1), at(2, 2), at(3, 3)]);
  expect(getTripLine({ ...trip, startPosition: null }, track)).toEqual([at(2, 2), at(3, 3)]);
  expect(getTripLine(trip, [])).toEqual([]);
});

test("a trip's track is requested by its times as stored, and not without them", () => {
  const trip = { endTime: '2024-03-05T08:01:30+02:00', startTime: '2024-03-05T05:12:00Z' };
  expect(getTracksRequest('42', trip)?.query).toEqual({
    'gpsTime-interval': '2024-03-05T05:12:00Z/2024-03-05T08:01:30+02:00',
    objectId: '42',
  });
  // An unreadable time gives no request at all.
  expect(getTracksRequest('42', { ...trip, endTime: 'soon' })).toBeUndefined();
});
