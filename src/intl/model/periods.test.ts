/*
 * Checks that an interval is matched to a preset by its points in time and not by how they are
 * written.
 */
import { findActivePeriods, getDatePickerPredefinedPeriods, PERIODS } from './periods';

test('matches an interval to its preset, whether times are ISO strings or milliseconds', () => {
  const periods = getDatePickerPredefinedPeriods(Object.values(PERIODS), 'en-US');
  const { start = '', end = '' } = periods[0]?.interval ?? {};
  const isToday = (interval: object) => findActivePeriods(periods, interval)[0];
  expect(isToday({ start, end: `${Date.parse(end)}` })).toBe(true);
  // Being one millisecond short of the preset's end is enough to break the match.
  expect(isToday({ start, end: new Date(Date.parse(end) - 1).toISOString() })).toBe(false);
  expect(isToday({ start })).toBe(false);
  expect(findActivePeriods(periods)).toEqual(periods.map(() => false));
});
