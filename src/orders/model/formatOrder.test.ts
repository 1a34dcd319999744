/*
 * Pins down how an order's times, number and destination read on screen. The clock stands still at
 * noon on 28 March 2026 and the two sample orders are planned for that day, so ages and day
 * differences are fixed. Differences are calculated by `getETATimeDifferenceForOrder` and then
 * formatted, so the first table covers both steps together.
 */
import { configureI18n } from '@/intl/model/dictionary';
import type { Order } from '@/vocabulary/orders';
import {
  formatOrderDestination,
  formatOrderEstimatedTimeOfArrival,
  formatOrderLastModifiedTime,
  formatOrderNumber,
  formatOrderPlannedTime,
  formatOrderTimeWindow,
  formatTimeDifference,
} from './formatOrder';
import { getETATimeDifferenceForOrder } from './orderTimes';

const timed: Order = { executionDateTime: '2026-03-28T10:00:00', isExecutionTimeSet: true };
const wholeDay: Order = { executionDateTime: '2026-03-28T00:00:00', isExecutionTimeSet: false };

beforeAll(() => {
  jest.useFakeTimers({ now: new Date('2026-03-28T12:00:00') });
  configureI18n({
    locale: 'en-GB',
    translations: { 'en-GB': { mdx_minutes_ago: '{$minutes} min ago' } },
  });
});

// Seconds of the arrival are dropped before comparing: 10:15:59 counts as 15 minutes late, which a
// tolerance of 15 still covers, and 09:44:30 counts as 09:44, hence 16 minutes early. From four
// hours on, the minutes disappear, so 4 h 59 min reads "+4 h". Whole-day orders are compared by
// calendar day.
test.each<[Order, number, string, string | undefined]>([
  [timed, 15, '28T10:15:59', undefined],
  [timed, 15, '28T10:16:00', '+16 min'],
  [timed, 15, '28T09:44:30', '-16 min'],
  [timed, 0, '28T10:00:45', undefined],
  [timed, 0, '28T13:59:59', '+3 h 59 min'],
  [timed, 0, '28T14:59:00', '+4 h'],
  [timed, 0, '28T05:50:00', '-4 h'],
  [{ ...timed, executionDateTime: '2026-03-27T23:55:00' }, 15, '28T00:05:00', undefined],
  [{ ...timed, executionDateTime: '' }, 0, '28T11:00:00', undefined],
  [wholeDay, 0, '28T23:59:00', undefined],
  [wholeDay, 0, '27T23:59:00', '-1 d'],
  // The clocks go forward on the 29th.
  [wholeDay, 120, '30T00:01:00', '+2 d'],
])('%j with a tolerance of %d, arriving %s, is tagged %s', (order, tolerance, arrival, text) => {
  // `find` turns the plain number of the table into one of the literal values that the field's
  // type accepts.
  const difference = getETATimeDifferenceForOrder({
    ...order,
    arrivalTolerance: ([0, 15, 120] as const).find((minutes) => minutes === tolerance),
    estimatedTimeOfArrival: `2026-03-${arrival}`,
  });
  // No difference stays `undefined`, which the table uses for "no tag".
  expect(difference && formatTimeDifference(difference)).toBe(text);
});

// Midnight at +14:00 is 10:00 UTC on the 27th, so a plain conversion to local time could show the
// day before.
test.each(['+14:00', '+01:00', 'Z', '-11:00'])(
  'a whole-day order planned in the zone %s keeps its written day',
  (zone) => {
    const order = {
      ...wholeDay,
      estimatedTimeOfArrival: '2026-03-28T18:00:00',
      executionDateTime: `2026-03-28T00:00:00${zone}`,
    };
    expect(formatOrderPlannedTime(order)).toBe('28/03');
    expect(formatOrderEstimatedTimeOfArrival(order)).toBe('18:00');
    expect(getETATimeDifferenceForOrder(order)).toBeUndefined();
  },
);

test('only a timed order with a tolerance has a time window', () => {
  expect(formatOrderTimeWindow({ ...timed, arrivalTolerance: 30 })).toBe('09:30 - 10:30');
  expect(formatOrderTimeWindow({ ...timed, arrivalTolerance: 0 })).toBe('—');
  expect(formatOrderTimeWindow({ ...wholeDay, arrivalTolerance: 30 })).toBe('—');
});

// Exactly 60 minutes still reads as an age, and 61 switches to the time. A change three minutes in
// the future is shown as 0.
test.each([
  ['2026-03-28T11:00:00', '60 min ago'],
  ['2026-03-28T10:59:00', '10:59'],
  ['2026-03-28T12:03:00', '0 min ago'],
  [undefined, '—'],
])('a change at %s reads "%s"', (lastModifiedTime, text) => {
  expect(formatOrderLastModifiedTime({ ...timed, lastModifiedTime }, Date.now())).toBe(text);
});

test('a number in place of the text is still formatted', () => {
  // `JSON.parse` returns `any`, which gets the number past the `Order` type.
  const order: Order = { ...timed, ...JSON.parse('{"number":77}') };
  expect(formatOrderNumber(order)).toBe('77');
});

test("a destination that is not among the saved addresses falls back to the order's own", () => {
  const addresses = { a1: { addressId: 'a1', city: 'Kiel', name1: 'Depot' } };
  const format = (destinationAddress: Order['destinationAddress']) =>
    formatOrderDestination({ ...timed, destinationAddress }, addresses);
  // The id decides: the saved address wins even though the order names another city.
  expect(format({ addressId: 'a1', city: 'Husum' })).toBe('Depot, Kiel');
  expect(format({ addressId: 'a2', city: 'Husum' })).toBe('Husum');
  expect(format({ city: 'Husum', locationDescription: { address: 'Markt 1' } })).toBe('Markt 1');
  expect(format({})).toBe('—');
});
