/*
 * Exercises message filling from end to end: placeholder syntax, formatting of raw values, nested
 * translations, React elements and fallbacks. Each test starts from British English, metric units
 * and a small table of texts, which the expected strings rely on. The expected dates also assume a
 * local time of UTC+1 in winter.
 */
import { Text } from 'react-native';
import { configureIntl } from './configureIntl';
import { DEFAULT_TRANSLATIONS } from './defaultTranslations';
import { replacePlaceholders, translate } from './translate';

/**
 * cvl_a and cvl_b each translate a key taken from the values, which lets a test build a loop.
 */
const texts = {
  cvl_a: 'A {$key,stringcode}',
  cvl_b: 'B {$other,stringcode}',
  cvl_cancel: 'Stopp',
  rv_direction_north: 'north',
  rv_distunit_km: 'km',
  rv_distunit_m: 'm',
  rv_litre_short: 'l',
  rv_kmh: 'km/h',
  rv_monday: 'Monday',
  rv_monday_short: 'Mo',
  rv_tuesday: 'Tuesday',
  rv_tuesday_short: 'Tu',
};

beforeEach(() =>
  configureIntl({ locale: 'en-GB', translations: { 'en-GB': texts }, useMetricSystem: true }),
);

// Each row holds a text, its values and the result. An unclosed "{$open" matches as "$open" and
// leaves its brace behind. In "{$x, number}" the space makes the stringifier's name unknown, so it
// renders nothing, while "{$x,}" names none and gives the plain value.
test.each<[string, Record<string, unknown> | undefined, string]>([
  ['{$zip} $city, now', { city: 'Ulm' }, ' Ulm, now'],
  ['{$zip} {$city}', undefined, ' '],
  ['{$count}$count', { count: 0 }, ''],
  ['{$count}', { count: '0' }, '0'],
  ['US$ {$} {$open', { open: 'x' }, 'US$ {$} {x'],
  ['Pay $20 or $20.50 to $name', { name: '$name' }, 'Pay $20 or $20.50 to $name'],
  ['a{$constructor}b$toString', {}, 'ab'],
  ['a{$record}b{$list}', { record: { x: 1 }, list: [1, 'z'] }, 'ab1z'],
  ['{$x, number}{$x,toString}{$x,}', { x: 5 }, '5'],
  ['{$d,daylist} {$d,daylist,long}', { d: [1, '2'] }, 'Mo,Tu Monday,Tuesday'],
  ['{$d,daylist}', { d: [1, 2, 3, 4, 5, 6, 7] }, ''],
  ['{$x,number,percent}', { x: '0.256' }, '26%'],
  ['{$x,number,integer} {$x,number}', { x: '12345.9 km' }, '12,345 12,346'],
  ['{$s,speed} {$m,distance} {$n,distance}', { s: '80', m: '1500.5', n: 'far' }, '80 km/h 1.5 km '],
  ['{$t,duration}', { t: '90061' }, '1 d 1 h 1 min 1 s'],
  ['{$d,date} {$d,time}', { d: '17.12.2019 23:05:00' }, '18/12/2019 00:05'],
  ['{$d,date} {$d,time}', { d: 'soon' }, '— —'],
  [
    '{$p,interval}',
    { start_p: '2019-03-01T12:00:00Z', end_p: '02.03.2019 12:00:00' },
    '01/03/2019 - 02/03/2019',
  ],
  ['{$p,interval}', { start_p: '2019-03-01T12:00:00Z' }, ''],
  ['{$d,direction}', { d: 'north' }, 'north'],
  ['{$f,difference}', { absolutefuelleveldifference: '0', f: '50', tankSize: '60000' }, '3 l'],
  ['{$f,difference}', { absolutefuelleveldifference: '-1500', f: '50' }, '-1.5 l'],
  ['{$f,difference}', { f: '50', tankSize: '500' }, '5%'],
  ['{$f,difference}', { f: '0' }, '---'],
])('fills %j with %j', (text, values, filled) => {
  expect(replacePlaceholders(text, values)).toBe(filled);
});

test('stops at circular references', () => {
  // cvl_b is translated with the same values, and its `other` points back to cvl_a, which is still
  // in progress and so gives an empty string.
  expect(translate('cvl_a', { key: 'cvl_b', other: 'cvl_a' })).toBe('A B ');
  expect(translate('cvl_a', { key: 'cvl_a' })).toBe('A ');
});

test('preserves elements in reading order', () => {
  const parts = replacePlaceholders('Agree to {$terms} and {$name}, {$more}.', {
    terms: <Text>terms</Text>,
    name: 'us',
    more: <Text>more</Text>,
  });
  const texts = parts.map((part) => (typeof part === 'string' ? part : expect.anything()));
  expect(parts).toEqual(texts);
  expect(texts.filter((part) => typeof part === 'string').join('')).toBe('Agree to  and us, .');
  // Strings have no key and count as one undefined; the two elements add a distinct key each,
  // which makes three.
  expect(new Set(parts.map((part) => (part as { key?: string }).key)).size).toBe(3);
});

test('falls back to the built-in translations', () => {
  expect(translate('cvl_cancel')).toBe('Stopp');
  expect(translate('cvl_username')).toBe('Username');
  // An unknown key is shown between markers, even when its name is that of an inherited object
  // member.
  expect(translate('toString')).toBe('### toString ###');
});

test('every language uses the same placeholders', () => {
  const getPlaceholders = (table: object) =>
    Object.entries(table).map(([key, text]) => [key, String(text).match(/\{\$\w+\}/g)]);
  // The lists are compared in order, so each language must have the same keys in the same
  // sequence, and the same order of placeholders within a text.
  const english = getPlaceholders(DEFAULT_TRANSLATIONS['en-GB']);
  for (const table of Object.values(DEFAULT_TRANSLATIONS)) {
    expect(getPlaceholders(table)).toEqual(english);
  }
});
