/*
 * Checks what an address form accepts and what it then sends. Typed text goes through
 * `validateAddress`, whose result has a key for each refused field, and through
 * `filterAddressPayload`, which builds the request body from the edits and the stored address. The
 * last two tests follow one map place through `getPlaceFields` and `getAutofill` into that body.
 */
import { filterAddressPayload, getAutofill, getPlaceFields } from './addressForm';
import { isValidEmail } from './email';
import type { MapLocation } from './locations';
import { getLocalizedRadius } from './radius';
import { validateAddress } from './validateAddress';

const position = { latitude: 54.3, longitude: 10.1 };
/**
 * Has no errors by itself, so an error in a test comes from the values spread over it.
 */
const VALID = { name1: 'Depot', position };

test.each([
  ['orders+north@harbour.info', true],
  ['a.b-c@d-e.co.uk', true],
  ['a@localhost', false],
  ['a@b.c', false],
  ['a@b.co-op', false],
  ['a..b@c.de', false],
  ['a.@c.de', false],
  ['a@b@c.de', false],
  ['a b@c.de', false],
  ['ä@c.de', false],
  ['a@c.de?subject=x', false],
])('%s is a valid email address: %s', (text, expected) => {
  expect(isValidEmail(text)).toBe(expected);
});

test.each([
  ['1', true, 1],
  ['120,5', true, 120],
  ['120.5', true, 120.5],
  ['1.500', true, 1500],
  ['1\u202f500', true, 1500],
  ['1\u066c500', true, 1500],
  ['12abc', true, 12],
  ['1e9', true, 1],
  ['2000.9', true, 2000],
  ['', true, undefined],
  ['0', true, 'error'],
  ['2001', true, 'error'],
  ['-5', true, 'error'],
  ['abc', true, 'error'],
  ['3', false, 1],
  ['820', false, 250],
  ['3,000', false, 914],
  ['6562', false, 2000],
  ['', false, undefined],
  ['2', false, 'error'],
  ['6563', false, 'error'],
])('the radius "%s" (metric: %s) is sent as %s', (radius, isMetric, expected) => {
  const isRefused = 'radius' in validateAddress({ ...VALID, radius }, isMetric);
  // The stored radius of 50 shows that an empty radius is left out even when a value exists. In
  // feet, 820 × 0.3048 = 249.9 is sent as 250.
  const sent = filterAddressPayload({ radius }, { radius: 50 }, isMetric).radius;
  expect(isRefused ? 'error' : sent).toBe(expected);
});

test("the radius field shows stored metres in the user's unit, and typed text unchanged", () => {
  // The type decides: a number is stored metres (250 / 0.3048 = 820.2, shown as 820), a string is
  // what the user typed.
  expect([250, '250', undefined].map((radius) => getLocalizedRadius(radius, false))).toEqual([
    '820',
    '250',
    '',
  ]);
});

test.each([
  [{}, []],
  [{ radius: 5000, email: '' }, []],
  [{ name1: '', position: null }, ['name1', 'position']],
  [{ number: '12345678901', telOffice: '1'.repeat(20) }, ['number']],
  [{ email: `${'a'.repeat(250)}@b.de` }, ['email']],
  // The street has no field, so the position row has to explain why Save is disabled.
  [{ street: 'x'.repeat(51) }, ['position']],
])('%j has errors in %j', (values, fields) => {
  // The order of the keys counts too. The email has 250 + 5 = 255 characters, one more than
  // allowed, while the 20 digits of `telOffice` just fit.
  expect(Object.keys(validateAddress({ ...VALID, ...values }, true))).toEqual(fields);
});

test('a stored email address that the rule refuses does not prevent saving', () => {
  const stored = { email: 'info@müller.de' };
  const validate = (email: string) => validateAddress({ ...VALID, email }, true, stored);
  expect(validate('info@müller.de')).toEqual({});
  expect(Object.keys(validate('infos@müller.de'))).toEqual(['email']);
});

const square: MapLocation = {
  address: { countryCode: 'DE', localName: 'Kiel' },
  formattedAddress: 'x'.repeat(60),
  locationId: 'l1',
  position,
};

test('a picked place erases the stored parts that it lacks', () => {
  const stored = { city: 'Hamburg', street: 'Kai 1', zip: '20457' };
  // `federalState` is empty in the place and not stored either, so it is left out, whereas the
  // empty street and zip are sent to erase stored values.
  expect(filterAddressPayload(getPlaceFields(square), stored, true)).toEqual({
    city: 'Kiel',
    countryCode: 'DE',
    position,
    street: '',
    zip: '',
  });
});

test('an address filled in from a place is valid, and sends no empty fields', () => {
  // The label of 60 characters is cut to the 50 that `name1` may have; uncut, the new address
  // would start with an error.
  const data = getAutofill(square);
  expect(validateAddress(data, true)).toEqual({});
  expect(filterAddressPayload(data, undefined, true)).toEqual({
    city: 'Kiel',
    color: 'brightblue',
    countryCode: 'DE',
    name1: 'x'.repeat(50),
    position,
    radius: 250,
    visible: true,
  });
});
