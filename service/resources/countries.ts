/*
 * Turns the list of country codes into records in which the key and the country code hold the same
 * value, with no federal states.
 */
import { defineResource } from '../core/resource.ts';
import { countryCodes, getCountryStringCode } from '../data/texts/countries.ts';

export const countries = defineResource({
  name: 'countries',
  key: 'isoCode',
  records: () =>
    countryCodes.map((isoCode) => ({
      isoCode,
      countryCode: isoCode,
      stringCode: getCountryStringCode(isoCode),
      federalStates: [],
    })),
});
