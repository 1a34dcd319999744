import { getPhoneNumber, getPhoneUrl } from '@/platform/phone';
import { compareNumbers, compareStrings } from './comparators';
import { convertToFormUrlEncoded } from './encoders';
import { arrangeItems, getCounter, getCounterIfFiltered } from './lists';
import { toLoggable } from './logger';
import { convert2Dms, round } from './numbers';
import { createTextTest } from './search';
import { getSelectedSorting, getUpdatedSelectedSorting } from './sorting';
import { sanitizeLastModified } from './times';

test('sorts numbers before non-numbers, and strings case-insensitively', () => {
  expect([3, 'x', 1, Number.NaN, 2].sort(compareNumbers)).toEqual([1, 2, 3, 'x', Number.NaN]);
  expect(['b', '', 'A', undefined, 'a'].sort(compareStrings)).toEqual([
    'A',
    'a',
    'b',
    '',
    undefined,
  ]);
});

test.each([
  ['2026-12-26T10:00:00+01:00', Date.UTC(2026, 11, 26, 9)],
  [1_797_000_000_000, 1_797_000_000_000],
  ['1797000000000', 1_797_000_000_000],
  ['0', null],
  ['abc', null],
  [null, null],
])('parses the modification time %s as %s', (value, time) => {
  expect(sanitizeLastModified(value)).toBe(time);
});

test.each([
  [' berlin  main ', true],
  ['berlin hamburg', false],
  ['3.5', true],
  ['3x5', false],
  ["st. mary's", true],
  ['', true],
])('searching for "%s" finds the text: %s', (searchTerm, isFound) => {
  expect(createTextTest(searchTerm)('Berlin 3.5 Main St. Mary’s')).toBe(isFound);
});

test.each([
  ['+49 (0) 30 123-45', '+493012345'],
  ['\u202a+49 30 123\u202c', '+4930123'],
  ['Tel. (+49) 30 123', '+4930123'],
  ['030 / 123 45', '03012345'],
  ['no number', ''],
])('the number of "%s" is dialled as "%s"', (text, number) => {
  expect(getPhoneNumber(text)).toBe(number);
  expect(getPhoneUrl(text)).toBe(number && `tel://${number}`);
});

test('keeps the saved sort order, appending missing criteria and dropping unknown ones', () => {
  const defaults = ['status', 'name', 'speed'];
  const state = { selectedSorting: ['name', 'old', 'status'] };
  expect(getSelectedSorting(state, defaults)).toEqual(['name', 'status', 'speed']);
  expect(getUpdatedSelectedSorting(state, defaults, 'speed', 0)).toEqual([
    'speed',
    'name',
    'status',
  ]);
  expect(arrangeItems(['a', 'b', 'c'], 'a', 2)).toEqual(['b', 'c', 'a']);
});

test('formats counters, coordinates, decimals and form bodies', () => {
  expect([getCounter(0, 10), getCounterIfFiltered(0, 10), getCounter(3, undefined)]).toEqual([
    '0/10',
    '10',
    '0',
  ]);
  expect(convert2Dms(-4.123456)).toEqual({ deg: 4, min: 7, sec: 24.44 });
  expect([round(2.345), round(-2.5, 0), round('2')]).toEqual([2.35, -2, '2']);
  expect(convertToFormUrlEncoded({ a: 'x y', b: '&' })).toBe('a=x%20y&b=%26');
});

test('redacts secrets at any depth', () => {
  const action = {
    credentials: { password: 'geheim' },
    data: { data: { accessToken: 'geheim', name: 'anna' } },
    headers: { Authorization: 'Bearer geheim' },
  };
  const text = JSON.stringify(toLoggable(action));
  expect(text).not.toContain('geheim');
  expect(text).toContain('anna');
});
