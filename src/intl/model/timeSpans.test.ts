/*
 * Checks the texts for a span's start and duration, with the duration either given in seconds or
 * derived from the two times.
 */
import { formatDateTime, formatTime } from './formatDates';
import { formatSpanDuration, formatSpanStart } from './timeSpans';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 5, 1, 12) }));

test.each([
  [{ duration: 45 }, '45 s'],
  [{ duration: 3725 }, '1 h 2 min'],
  [{ startTime: '2026-03-05T10:00:00Z', endTime: '2026-03-05T10:00:30Z' }, '30 s'],
  // The clocks go forward in between.
  [{ startTime: '2026-03-29T01:30:00', endTime: '2026-03-29T03:30:00' }, '1 h'],
  [{ startTime: '2026-03-05T10:00:00Z', endTime: '2026-03-05T10:00:00Z' }, '—'],
  [{}, '—'],
])('the duration of %j is %s', (span, text) => {
  expect(formatSpanDuration(span)).toBe(text);
});

test('the start has a date only if the span crosses local midnight', () => {
  // The expectations fit a local time of UTC+1: this is 23:30, 22:59Z is still the same day, and
  // 23:20Z is 00:20 on the next.
  const startTime = '2026-03-05T22:30:00Z';
  const format = (endTime: string) => formatSpanStart({ endTime, startTime });
  expect(format('2026-03-05T22:59:00Z')).toBe(formatTime(startTime));
  expect(format('2026-03-05T23:20:00Z')).toBe(formatDateTime(startTime));
});
