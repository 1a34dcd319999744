/*
 * Pins down which values the duration schema accepts, including signs and blanks.
 */
import * as v from 'valibot';
import * as s from './schema';

test.each([
  'P1D',
  '-P1D',
  'P-1D',
  'PT5M',
  'PT-5M',
  'P1W2D',
  'PT0S',
  'PT36H',
  'P1DT12H',
  'PT1.5S',
  'P1Y-2M',
  'P1Y2M3W4DT5H6M7.5S',
  '',
  null,
  undefined,
])('%p is a duration', (value) => {
  expect(v.is(s.duration, value)).toBe(true);
});

test.each([
  'P',
  'PT',
  'P1DT',
  'PT5',
  'PTM',
  'PT1,5S',
  'PT.5S',
  'PT5.S',
  'p1d',
  'P2M1Y',
  '1D',
  'P1D ',
  5,
])('%p is not a duration', (value) => {
  // 'PT5' has a digit after the T but no unit, and 'P2M1Y' has its units out of order.
  expect(v.is(s.duration, value)).toBe(false);
});
