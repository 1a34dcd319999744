/*
 * Checks the interval builders against ranges of local calendar days, and the text form used in
 * API queries. Most builders get a fixed reference date, whereas the week tests fake the clock
 * before creating a moment for a locale. Expected ranges run from local midnight to the last
 * millisecond of the end day.
 */
import { isToday, isYesterday } from './dates';
import {
  getLast7Days,
  getLast7DaysAndTomorrow,
  getLast30Days,
  getLastMonth,
  getLastWeek,
  getNextMonthFromNow,
  getNextWeekFromNow,
  getThisMonth,
  getThisWeek,
  getToday,
  getTomorrow,
  getYesterday,
  intervalToString,
} from './intervals';
import { getMomentForLocale } from './moments';

/**
 * Months count from 0, so this is 17 December. The afternoon hour shows that builders extend to
 * the day's bounds.
 */
const THURSDAY = new Date(2026, 11, 17, 15);

/** An inclusive range of local days. */
const days = (start: readonly [number, number], end: readonly [number, number], year = 2026) => ({
  start: new Date(year, start[0] - 1, start[1]).toISOString(),
  end: new Date(year, end[0] - 1, end[1], 23, 59, 59, 999).toISOString(),
});

const builders = {
  getLast30Days,
  getLast7Days,
  getLast7DaysAndTomorrow,
  getLastMonth,
  getLastWeek,
  getNextWeekFromNow,
  getThisMonth,
  getToday,
  getTomorrow,
  getYesterday,
};

// "Last 7 days" means today plus the seven days before it, so 10 to 17 December spans eight dates.
test.each<[keyof typeof builders, readonly [number, number], readonly [number, number]]>([
  ['getToday', [12, 17], [12, 17]],
  ['getYesterday', [12, 16], [12, 16]],
  ['getTomorrow', [12, 18], [12, 18]],
  ['getLast7Days', [12, 10], [12, 17]],
  ['getLast7DaysAndTomorrow', [12, 10], [12, 18]],
  ['getLast30Days', [11, 17], [12, 17]],
  ['getLastWeek', [12, 7], [12, 13]],
  ['getThisMonth', [12, 1], [12, 31]],
  ['getLastMonth', [11, 1], [11, 30]],
  ['getNextWeekFromNow', [12, 17], [12, 24]],
])('%s', (name, start, end) => {
  expect(builders[name](THURSDAY)).toEqual(days(start, end));
});

test('uses local days across a DST change and at the end of a month', () => {
  // Where clocks went forward on 29 March, seven times 24 hours back from 00:30 would land on 22
  // March instead of the 23rd.
  const afterChange = new Date(2026, 2, 30, 0, 30);
  expect(getLast7Days(afterChange)).toEqual(days([3, 23], [3, 30]));
  // February has no 31st, so the end is clamped to the 28th.
  expect(getNextMonthFromNow(new Date(2026, 0, 31))).toEqual(days([1, 31], [2, 28]));
  jest.useFakeTimers({ now: afterChange });
  const evening = new Date(2026, 2, 29, 23, 59).toISOString();
  expect([isYesterday(evening), isToday(evening)]).toEqual([true, false]);
  jest.useRealTimers();
});

test('this week starts on the first weekday of the locale, last week always on Monday', () => {
  // 20 December 2026 is a Sunday, which opens the week in en-US but closes it in en-GB.
  jest.useFakeTimers({ now: new Date(2026, 11, 20, 12) });
  expect(getThisWeek(getMomentForLocale('en-US'))).toEqual(days([12, 20], [12, 26]));
  expect(getThisWeek(getMomentForLocale('en-GB'))).toEqual(days([12, 14], [12, 20]));
  expect(getLastWeek(getMomentForLocale('en-US'))).toEqual(days([12, 7], [12, 13]));
  jest.useRealTimers();
});

test('formats intervals for API queries', () => {
  const start = '2026-12-09T12:00:00.999Z';
  // Without a usable end, the interval closes at the end of the start's local day.
  const endOfDay = new Date(2026, 11, 9, 23, 59, 59).toISOString().replace('.000', '');
  const write = intervalToString;
  // Milliseconds are cut off, not rounded: 12:00:00.999 stays 12:00:00.
  expect(write({ start, end: '2026-12-17T22:59:59.999Z' })).toBe(
    '2026-12-09T12:00:00Z/2026-12-17T22:59:59Z',
  );
  expect(write({ start })).toBe(`2026-12-09T12:00:00Z/${endOfDay}`);
  expect(write({ start, end: 'never' })).toBe(`2026-12-09T12:00:00Z/${endOfDay}`);
  expect([write({ start: 'soon' }), write({}), write(null)]).toEqual(['', '', '']);
});
