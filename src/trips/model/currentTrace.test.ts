/*
 * Tests how a raw track is cut to its moving part, and when that part counts as a trip. Tracks are
 * written as pairs of seconds and metres, which toPoint turns into records along a meridian.
 */
import { getMovingPart, mapCurrentTraceToTrip } from './currentTrace';

/**
 * The Earth's diameter in metres times pi is its circumference. Half of that over 180 degrees
 * gives about 111,195 metres per degree.
 */
const METRES_PER_DEGREE = (12_742_000 * Math.PI) / 360;

/**
 * Moves only in latitude, so that a difference in metres is the distance itself.
 */
function toPoint([second, metres]: readonly [number, number]) {
  const time = new Date(Date.UTC(2026, 0, 1, 8, 0, second)).toISOString();
  const position = { latitude: metres / METRES_PER_DEGREE, longitude: 0 };
  return { gpsTime: time, position, receiveTime: time };
}

// biome-ignore format: one case per line
test.each<[string, [second: number, metres: number][], number[]]>([
  ['drift', [[0, 0], [10, 9.9], [20, 0]], []],
  ['a drive, without the point where it stood', [[0, 0], [10, 11], [20, 40]], [1, 2]],
  ['a halt on the way, but not at the end', [[0, 0], [10, 50], [20, 50], [30, 99], [40, 99]], [1, 2, 3]],
  ['a jump within one second', [[0, 0], [0, 1]], [1]],
  ['a point out of order', [[10, 0], [0, 500]], []],
  ['an invalid position', [[0, 0], [10, 50], [15, Number.NaN], [20, 99]], [1, 3]],
])('the moving part of %s', (_, track, indices) => {
  // The indices refer to the track before filtering: [1, 3] skips the invalid point 2.
  const points = track.map(toPoint);
  expect(getMovingPart(points)).toEqual(indices.map((index) => points[index]));
});

test('a drive counts from 20 metres, and starts where the last trip ended', () => {
  const lastTrip = { endAddressId: 'a1', endPosition: { latitude: 5, longitude: 5 } };
  const drive = (metres: number, last?: typeof lastTrip) =>
    mapCurrentTraceToTrip(
      {
        lastTrip: last,
        objectId: '42',
        points: [toPoint([0, 0]), toPoint([9, metres])],
        time: '',
        trips: [],
      },
      'BUSINESS',
      'd1',
    );
  expect(drive(19.9)).toBeUndefined();
  expect(drive(20.5)).toMatchObject({
    distance: expect.closeTo(20.5),
    driverId: 'd1',
    startPosition: { latitude: 0, longitude: 0 },
    startTime: '2026-01-01T08:00:00.000Z',
    tripMode: 'BUSINESS',
  });
  // The last trip ended far from the first point at 0, 0, which shows that its end takes
  // precedence.
  expect(drive(30, lastTrip)).toMatchObject({
    startAddressId: 'a1',
    startPosition: lastTrip.endPosition,
  });
});
