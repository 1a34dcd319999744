/*
 * Checks both code patterns side by side against the same inputs. Empty and null codes must pass,
 * while lower case, wrong lengths, numbers and a trailing newline must fail.
 */
import * as v from 'valibot';
import { iso3166CountryPropType, iso3166SubdivisionPropType } from './countries';

test.each([
  ['DE', true, true],
  ['NRW', false, true],
  ['', true, true],
  [null, true, true],
  ['D', false, false],
  ['de', false, false],
  ['WXYZ', false, false],
  ['DE\n', false, false],
  [49, false, false],
])('%j is a country code: %s, a subdivision code: %s', (code, isCountry, isSubdivision) => {
  expect(v.is(iso3166CountryPropType, code)).toBe(isCountry);
  expect(v.is(iso3166SubdivisionPropType, code)).toBe(isSubdivision);
});
