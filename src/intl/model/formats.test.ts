/*
 * Checks the number, quantity, date and duration formatters through the real configuration instead
 * of mocks. Settings are shared by the whole module and stay until the next configure call, so
 * tests that depend on a locale or unit system set it first. Dates are built in local time and the
 * clock is faked where the result depends on today, which keeps expectations independent of the
 * time zone.
 */
import { configureIntl } from './configureIntl';
import type { UnitSettings } from './currentUnits';
import { formatDate, formatDateOnly, formatDateTime, formatTime } from './formatDates';
import { formatDuration, formatDurationMs } from './formatDurations';
import { formatNumber, formatPercent } from './formatNumbers';
import {
  formatDistance,
  formatDistanceTiny,
  formatFuelEfficiency,
  formatLiquid,
  formatMilliliters,
  formatPressure,
  formatSpeed,
} from './formatQuantities';
import { convertFeetToMeters, convertMetersToFeet } from './units';

const translations = {
  'en-GB': {
    rv_distunit_ft: 'ft',
    rv_distunit_km: 'km',
    rv_distunit_m: 'm',
    rv_distunit_mi: 'mi',
    rv_distunit_yd: 'yd',
    rv_gal_short: 'gal',
    rv_kmh: 'km/h',
    rv_litre_short: 'l',
    rv_mph: 'mph',
    rv_unit_bar: 'bar',
    rv_unit_fuelefficiency_lper100km_short: 'l/100 km',
    rv_unit_fuelefficiency_mpguk_short: 'mpg',
    rv_unit_psi: 'psi',
  },
};

/**
 * Starts from en-GB and metric; a test names only the settings it changes.
 */
const configure = (settings: Partial<UnitSettings>) =>
  configureIntl({ locale: 'en-GB', translations, useMetricSystem: true, ...settings });

/**
 * Keyed by name so that the table below can pick a formatter and show its name in the test title.
 */
const formatters = {
  formatDistance,
  formatDistanceTiny,
  formatFuelEfficiency,
  formatMilliliters,
  formatPressure,
  formatSpeed,
};

// The distance rows sit around the threshold of 100: 100 stays in metres, while '101' becomes
// 0.101 km and rounds to 0.1. The comparison is signed, so -500 stays in the small unit. An empty
// number also drops its label, as in the rows for null and 'abc'. formatMilliliters accepts only
// real numbers, hence the empty result for '500'.
test.each<[keyof typeof formatters, number | string | null, string, string]>([
  ['formatDistance', 1500, '1.5 km', '0.93 mi'],
  ['formatDistance', 100, '100 m', '109.36 yd'],
  ['formatDistance', '101', '0.1 km', '0.06 mi'],
  ['formatDistance', -500, '-500 m', '-546.81 yd'],
  ['formatDistance', 12_345_678, '12,345.68 km', '7,671.25 mi'],
  ['formatDistanceTiny', 10, '10 m', '32.81 ft'],
  ['formatSpeed', 0, '0 km/h', '0 mph'],
  ['formatSpeed', 100, '100 km/h', '62 mph'],
  ['formatSpeed', null, '', ''],
  ['formatSpeed', 'abc', '', ''],
  ['formatPressure', 8, '8.0 bar', '116.0 psi'],
  ['formatFuelEfficiency', 0.1, '10 l/100 km', '28.25 mpg'],
  ['formatFuelEfficiency', 0, '0 l/100 km', ''],
  ['formatMilliliters', 500, '0.5 l', '0.11 gal'],
  ['formatMilliliters', '500', '', ''],
])('%s(%j) is %j in metric and %j in imperial units', (name, value, metric, imperial) => {
  configure({ useMetricSystem: true });
  expect(formatters[name](value)).toBe(metric);
  configure({ useMetricSystem: false });
  expect(formatters[name](value)).toBe(imperial);
});

test('the fuel efficiency unit is set independently, and en-US uses US gallons', () => {
  // The metric default still applies to the other units here; 0.1 ml per metre is 10 l per 100 km.
  configure({ fuelEfficiencyUnitKey: 'mpgUk' });
  expect(formatFuelEfficiency(0.1)).toBe('28.25 mpg');
  configure({ locale: 'en-US', useMetricSystem: false });
  // Matches only the number, because the labels above are given for en-GB alone.
  expect(formatLiquid(100)).toMatch(/^26.42 /);
});

test('uses the device separators and never shows -0', () => {
  configure({ locale: 'de-DE', numberFormat: { decimalSeparator: ',', groupingSeparator: '.' } });
  expect(formatNumber(-1234567.891, { precision: 2 })).toBe('-1.234.567,89');
  expect(formatNumber(-0.4)).toBe('0');
  // Zeros are stripped from the decimals only, so 100.00 loses its fraction but keeps the zeros of
  // the whole part.
  expect(formatNumber(100, { precision: 2 })).toBe('100');
  expect(formatPercent(25.6)).toBe('26%');
  expect(formatPercent(Number.POSITIVE_INFINITY)).toBe('');
});

test('converts the radius of an address', () => {
  // Both results are whole numbers: 3.28 ft becomes 3 and 304.8 m becomes 305.
  expect([convertMetersToFeet('1'), convertFeetToMeters(1000)]).toEqual([3, 305]);
});

// Columns hold the date with its year, the same with the time, and the short form used within the
// current year.
test.each([
  ['cs-CZ', '07.03.2019', '07.03.2019 9:05', '07.03. 9:05'],
  ['da-DK', '07/03/2019', '07/03/2019 09:05', '07/03 09:05'],
  ['de-DE', '07.03.2019', '07.03.2019 09:05', '07.03. 09:05'],
  ['en-GB', '07/03/2019', '07/03/2019 09:05', '07/03 09:05'],
  ['en-US', '03/07/2019', '03/07/2019 9:05 AM', '03/07 9:05 AM'],
  ['es-ES', '07/03/2019', '07/03/2019 9:05', '07/03 9:05'],
  ['fr-FR', '07/03/2019', '07/03/2019 09:05', '07/03 09:05'],
  ['hu-HU', '2019. 03. 07.', '2019. 03. 07. 9:05', '03. 07. 9:05'],
  ['it-IT', '07/03/2019', '07/03/2019 09:05', '07/03 09:05'],
  ['nl-NL', '07-03-2019', '07-03-2019 09:05', '07-03 09:05'],
  ['pl-PL', '07.03.2019', '07.03.2019 09:05', '07.03. 09:05'],
  ['pt-PT', '07/03/2019', '07/03/2019 09:05', '07/03 09:05'],
  ['sv-SE', '2019-03-07', '2019-03-07 09:05', '03-07 09:05'],
] as const)('formats dates for %s', (locale, date, dateTime, shortDateTime) => {
  configure({ locale });
  // 7 March at 9:05 tells day from month, and its one-digit hour tells H:mm from HH:mm.
  const time = new Date(2019, 2, 7, 9, 5);
  expect(formatDateOnly(time.toISOString())).toBe(date);
  expect(formatDateTime(time.getTime())).toBe(dateTime);
  // Makes 2019 the current year, so the year is dropped, while the different day keeps the date in
  // the text.
  jest.useFakeTimers({ now: new Date(2019, 11, 31, 23, 59) });
  // The same moment is passed as an ISO string, a number and here a string of milliseconds.
  expect(formatDateTime(`${time.getTime()}`)).toBe(shortDateTime);
  jest.useRealTimers();
});

test('omits the date only for today', () => {
  configure({ locale: 'en-US' });
  jest.useFakeTimers({ now: new Date(2026, 2, 29, 12, 30) });
  // Noon and midnight are the edges of the 12-hour clock, where hours % 12 gives 0 and must show
  // as 12.
  const noon = new Date(2026, 2, 29, 12, 0).toISOString();
  expect(formatDateTime(noon)).toBe('12:00 PM');
  expect(formatDateTime(noon, true)).toBe('03/29 12:00 PM');
  // Less than 13 hours before the faked time, yet dated, since the calendar day decides and not
  // the elapsed time.
  expect(formatDateTime(new Date(2026, 2, 28, 23, 59).toISOString())).toBe('03/28 11:59 PM');
  expect(formatTime(new Date(2026, 2, 29).toISOString())).toBe('12:00 AM');
  jest.useRealTimers();
});

// Zero counts as a missing date, not as the start of 1970.
test.each(['', null, undefined, 0, 'soon', '2026-13-45'])(
  'shows the fallback for the invalid date %j',
  (value) => {
    expect([formatDate(value), formatDateOnly(value), formatDateTime(value)]).toEqual([
      '—',
      '—',
      '—',
    ]);
    // Only undefined triggers a default parameter, so an explicit null is kept as the fallback.
    expect(formatDateTime(value, false, null)).toBeNull();
  },
);

const DAY = 86_400_000;
// These texts are computed while the table is built, before any test body runs, so no configure
// call from the tests above affects them.
test.each<[string, unknown, string | null]>([
  ['every unit', formatDurationMs(DAY + 3_661_000), '1 d 1 h 1 min 1 s'],
  ['a negative value', formatDurationMs(-DAY), '-1 d'],
  ['zero', formatDuration(0, ['d', 'h', 'm']), '0 min'],
  ['less than half a unit', formatDuration(-29, ['h', 'm']), '0 min'],
  ['rounding that reaches the next unit', formatDuration(3599.9996), '1 h'],
  ['rounding over two units', formatDuration(86_399, ['d', 'h', 'm']), '1 d'],
  ['the last unit alone', formatDuration(90_000, ['h']), '25 h'],
  ['a string', formatDuration('59.6 s'), '1 min'],
  ['no number', formatDuration('abc', ['d'], null), null],
  ['no value', formatDurationMs(null), ''],
])('formats a duration: %s', (_, text, expected) => {
  expect(text).toBe(expected);
});

test('abbreviates days as "t" in German', () => {
  configure({ locale: 'de-DE' });
  // 7,380,000 ms are 2 h and 3 min; the seconds come to zero and are left out.
  expect(formatDurationMs(DAY + 7_380_000)).toBe('1 t 2 h 3 min');
});
